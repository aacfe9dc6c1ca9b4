/*
 * Checks that category names are matched exactly, and that other names get the general picture.
 */
import { getImageName } from './getImageName';
import { PngImages } from './PngImages';

it('finds a category by its exact name', () => {
  expect(getImageName('Udhyaa')).toBe(PngImages.Udhyaa);
  expect(getImageName('Vegetables & Fruits')).not.toBe(PngImages.Personal);
  expect(Object.values(PngImages)).not.toContain(getImageName('30 min'));
});

// 'constructor' is here because a plain object would find an inherited member under that name.
it.each(['', 'Gifts', 'Vegetables&Fruits', ' Fish', 'constructor'])(
  'shows the general picture for "%s"',
  (name) => {
    expect(getImageName(name)).toBe(PngImages.Personal);
  },
);
