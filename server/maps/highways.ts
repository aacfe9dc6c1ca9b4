import { between, toMap, type Spot } from './tile';

type Waypoint = [lat: number, lng: number];

/** Roads between the towns; where they cross water they are bridges. */
const routes: Waypoint[][] = [
  // Along the coast of the Emirates
  [
    [24.05, 51.6],
    [23.98, 52.7],
    [23.95, 53.7],
    [24.2, 54.4],
    [24.37, 54.56],
    [24.55, 54.72],
    [24.82, 54.93],
    [25.04, 55.15],
    [25.13, 55.22],
    [25.22, 55.31],
    [25.31, 55.4],
    [25.38, 55.48],
    [25.75, 55.93],
  ],
  // Abu Dhabi, Khalifa City, Al Ain
  [
    [24.47, 54.35],
    [24.44, 54.41],
    [24.4, 54.48],
    [24.4, 54.6],
    [24.33, 54.8],
    [24.22, 55.3],
    [24.21, 55.74],
  ],
  // To Al Reem Island and back to the mainland
  [
    [24.455, 54.38],
    [24.49, 54.395],
    [24.515, 54.44],
    [24.5, 54.58],
    [24.46, 54.64],
  ],
  // Dubai, Al Ain
  [
    [25.175, 55.265],
    [25.1, 55.38],
    [24.7, 55.6],
    [24.3, 55.75],
    [24.21, 55.74],
  ],
  // Al Ain, Muscat
  [
    [24.21, 55.74],
    [24.3, 56.2],
    [24.3, 56.68],
    [23.8, 57.4],
    [23.63, 58.1],
    [23.57, 58.35],
    [23.595, 58.55],
  ],
  // Muscat, Salalah
  [
    [23.6, 58.225],
    [23, 57.6],
    [21.5, 56.5],
    [18.2, 54.7],
    [17.1, 54.1],
  ],
  // From the Emirates over Riyadh to Jeddah
  [
    [24.05, 51.6],
    [24.1, 49.3],
    [24.3, 47.8],
    [24.67, 46.74],
    [24.6, 46.5],
    [24.2, 45.2],
    [22.8, 42.8],
    [21.5, 40.4],
    [21.45, 39.5],
    [21.42, 39.225],
  ],
  // Along the Red Sea
  [
    [17, 42.6],
    [19, 41.2],
    [21.3, 39.25],
    [21.54, 39.2],
    [21.75, 39.17],
    [22.6, 39.25],
    [24.45, 39.7],
    [27, 38],
  ],
  // Riyadh to the Gulf, and on to Kuwait
  [
    [24.76, 46.64],
    [24.8, 46.9],
    [25.6, 48.6],
    [26.3, 49.9],
    [27.3, 49.2],
    [28.5, 48.2],
    [29.25, 48.04],
    [29.33, 48.01],
    [29.36, 47.7],
    [30.4, 47.7],
  ],
  // Through Riyadh from the south to the north
  [
    [17.6, 44.3],
    [20.5, 45.2],
    [23.5, 46.8],
    [24.5, 46.72],
    [24.69, 46.66],
    [24.83, 46.62],
    [25.4, 46],
    [26.3, 44],
    [27.5, 41.8],
  ],
];

/** Rounds the bends off and keeps both ends. */
function round(line: Spot[]): Spot[] {
  const middle = line.slice(1).flatMap((to, index) => {
    const from = line[index]!;
    return [between(from, to, 0.25), between(from, to, 0.75)];
  });
  return [line[0]!, ...middle.slice(1, -1), line.at(-1)!];
}

export const highways = routes
  .map((route) => route.map(([lat, lng]) => toMap({ lat, lng })))
  .map((line) => round(round(round(line))));
