/*
 * Turns the name of a catalogue category into a picture, by one lookup in a table that is built
 * when the module loads.
 */
import type { ImageRequireSource } from 'react-native';

import { PngImages } from './PngImages';

/**
 * Keys must match to the letter, case and spaces included: 'gifts' is found, 'Gifts' falls back to
 * `Personal`. Each `require` keeps its path as a literal, since the bundler has to resolve it at
 * build time.
 */
const pictures = new Map<string, ImageRequireSource>([
  ['Personal', PngImages.Personal],
  ['Aqeeqa', PngImages.Aqeeqa],
  ['gifts', PngImages.gifts],
  ['Donations', PngImages.Donations],
  ['Butcher', PngImages.Butcher],
  ['chicken', PngImages.chicken],
  ['Udhyaa', PngImages.Udhyaa],
  ['Fawalah', PngImages.Fawalah],
  ['Spices', PngImages.Spices],
  ['Fish', PngImages.Fish],
  ['Vegetables & Fruits', require('../assets/PNG/NewIcons/Vegetables&Fruits.png')],
  ['Birds & Ostriches', require('../assets/PNG/NewIcons/Birds&Ostriches.png')],
  ['productive families', require('../assets/PNG/NewIcons/productivefamilies.png')],
  ['Slaughter Houses', require('../assets/PNG/NewIcons/SlaughterHouses.png')],
  ['Packing & Cleaning', require('../assets/PNG/NewIcons/Packing&Cleaning.png')],
  ['30 min', require('../assets/PNG/NewIcons/30min.png')],
]);

/** The picture of a catalogue category. Unknown names get the one of `Personal`. */
export const getImageName = (category: string) => pictures.get(category) ?? PngImages.Personal;
