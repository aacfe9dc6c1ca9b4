import type { Bilingual, Language } from '../answer';
import type { CountryName } from '../countries';
import { emirates } from '../places';
import { countryNames } from './address';
import { landmarks } from './landmarks';
import { distance, toMap, type Spot, type Tile } from './tile';

type LabelKind = 'country' | 'emirate' | 'area' | 'landmark';

interface Label {
  kind: LabelKind;
  name: Bilingual;
  spot: Spot;
  /** The zooms at which it shows. */
  from: number;
  to: number;
}

const countryCentres: Record<CountryName, { lat: number; lng: number }> = {
  uae: { lat: 23.4, lng: 54.2 },
  oman: { lat: 20.9, lng: 56.8 },
  saudi: { lat: 23.3, lng: 44.2 },
  kuwait: { lat: 29.4, lng: 47.5 },
};

const zooms: Record<LabelKind, Pick<Label, 'from' | 'to'>> = {
  country: { from: 0, to: 7 },
  emirate: { from: 6, to: 20 },
  area: { from: 8, to: 20 },
  landmark: { from: 14, to: 20 },
};

const label = (kind: LabelKind, name: Bilingual, at: { lat: number; lng: number }): Label => ({
  kind,
  name,
  spot: toMap(at),
  ...zooms[kind],
});

/** Pixels that two names need between them. */
const room = 72;

/** The names with the more important ones first; the others wait for a zoom that has room for them. */
const labels = [
  ...Object.entries(countryCentres).map(([country, centre]) =>
    label('country', countryNames[country as CountryName], centre),
  ),
  ...Object.values(emirates).flatMap((list) => list.map((at) => label('emirate', at.name, at))),
  ...Object.values(emirates).flatMap((list) =>
    list.flatMap(({ regions }) => regions.map((at) => label('area', at.name, at))),
  ),
  ...landmarks.map((at) => label('landmark', at.name, at)),
].reduce<Label[]>((placed, next) => {
  const isFree = (zoom: number) =>
    placed.every(
      ({ from, to, spot }) =>
        zoom < from || zoom > to || distance(spot, next.spot) * 2 ** (zoom - 17) > room,
    );
  while (next.from < next.to && !isFree(next.from)) next.from++;
  return [...placed, next];
}, []);

/** A pin that stands on a place leaves its name free. */
const below = 17;

const labelsAt = (zoom: number) => labels.filter(({ from, to }) => zoom >= from && zoom <= to);

/** Whether the name of a place stands at a spot, or too near to it. */
export const isTaken = (spot: Spot, { zoom, scale }: Tile) =>
  labelsAt(zoom).some((label) => distance(label.spot, spot) * scale < room);

export function drawPlaceNames(tile: Tile, language: Language) {
  return labelsAt(tile.zoom)
    .filter(({ spot }) => tile.canShowNameAt(spot))
    .map(({ kind, name, spot }) => {
      const [x, y] = tile.pixel(spot);
      const dot = kind === 'landmark' ? `<circle cx="${x}" cy="${y}" r="3.5"/>` : '';
      const line = kind === 'country' ? y : y + below;
      return `${dot}<text class="${kind}" x="${x}" y="${line}">${name[language]}</text>`;
    })
    .join('');
}
