import type { DeviceContact } from './contacts';

/** Browsers have no address book, so some sample people stand in for one. */
export const readContacts = async (): Promise<DeviceContact[] | undefined> => [
  { name: 'Mariam', number: '+971 50 200 3001', picture: '/pictures/sheep.png' },
  { name: 'خالد', number: '050-200-3002' },
  { name: 'Sultan', number: '055 200 3003' },
  { name: 'Grandmother' },
  { name: 'Noura', number: '+971502003005' },
  { name: 'سالم', number: '056 200 3006' },
];
