/*
 * Checks how a form turns into the fields sent to the server, first for forms filled in by hand,
 * then for a saved address that goes through a form and back.
 */
import { fieldsOf, formOfAddress, newAddressForm, type AddressForm } from './addressForm';

/**
 * Each row holds a title, the changes to an empty form and the fields to expect. In the first, the
 * name ' ' is trimmed to '', so the type 'Work' takes its place, while the address text stays ''.
 */
const cases: [string, Partial<AddressForm>, object][] = [
  [
    'without a name is called by its type',
    { addressType: 'Work', name: ' ' },
    { name: 'Work', address_type: 'Work', address: '' },
  ],
  [
    'of a type of its own carries that word',
    { addressType: 'Others', otherAdress: 'Farm' },
    { name: 'Farm', address_type: 'Farm' },
  ],
  [
    'of another type drops the own word',
    { addressType: 'Home', otherAdress: 'Farm', name: 'Villa' },
    { name: 'Villa', address_type: 'Home', address: 'Villa' },
  ],
  [
    'chosen on the map has its place',
    { selectedRegion: { lat: 24.4, lng: 54.5 }, address: 'شارع النخيل', name: 'Villa' },
    { lat: 24.4, lng: 54.5, address: 'شارع النخيل' },
  ],
];

test.each(cases)('an address %s', (_what, form, fields) => {
  expect(fieldsOf({ ...newAddressForm(), ...form })).toMatchObject(fields);
});

test('a saved address that is not changed keeps its position, type and calling code', () => {
  const address = { id: 7, lat: '24.4', lng: '54.5', address_type: 'Farm', is_default: true };
  const fields = fieldsOf(formOfAddress(address));
  expect(fields).toMatchObject({ address_id: 7, address_type: 'Farm', is_default: 1 });
  // No point was chosen on the map, so the saved position is left out rather than sent again.
  expect([fields.lat, fields.lng, fields.country_code]).toEqual([undefined, undefined, undefined]);
});
