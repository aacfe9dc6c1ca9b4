import type { Bilingual } from '../answer';
import { gridPosition } from './grid';
import type { Spot } from './tile';

const names = [
  ['Palm', 'النخيل'],
  ['Pearl', 'اللؤلؤ'],
  ['Falcon', 'الصقر'],
  ['Jasmine', 'الياسمين'],
  ['Harbour', 'الميناء'],
  ['Oasis', 'الواحة'],
  ['Market', 'السوق'],
  ['Garden', 'الحديقة'],
  ['Coral', 'المرجان'],
  ['Saffron', 'الزعفران'],
  ['Lighthouse', 'المنارة'],
  ['Rose', 'الورد'],
  ['Gazelle', 'الغزال'],
  ['Dune', 'الكثبان'],
  ['Sunrise', 'الشروق'],
  ['Amber', 'العنبر'],
  ['Cedar', 'الأرز'],
  ['Fountain', 'النافورة'],
  ['Olive', 'الزيتون'],
  ['Moon', 'القمر'],
  ['Spring', 'الربيع'],
  ['Anchor', 'المرساة'],
  ['Weavers', 'النساجين'],
] as const;

/** Columns of the grid are streets, rows are roads; neighbours never share a name. */
export function streetName(direction: 'column' | 'row', line: number): Bilingual {
  const index = (((line * 7) % names.length) + names.length) % names.length;
  const [en, ar] = names[index]!;
  return direction === 'column'
    ? { en: `${en} Street`, ar: `شارع ${ar}` }
    : { en: `${en} Road`, ar: `طريق ${ar}` };
}

/** The nearest main road and the number of the house there: even on one side, odd on the other. */
export function streetAddress(spot: Spot) {
  const [column, row] = gridPosition(spot);
  const aside = { column: column - Math.round(column), row: row - Math.round(row) };
  const direction = Math.abs(aside.column) < Math.abs(aside.row) ? 'column' : 'row';
  const along = direction === 'column' ? row : column;
  const house = 2 * Math.floor((along - Math.floor(along)) * 60) + (aside[direction] < 0 ? 1 : 2);
  return { house, street: streetName(direction, Math.round({ column, row }[direction])) };
}
