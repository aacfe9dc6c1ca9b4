import { Contact, ContactField, requestPermissionsAsync } from 'expo-contacts';

export interface DeviceContact {
  name?: string;
  /** As it was saved; the first one of several. */
  number?: string;
  /** The address of a small picture on the phone. */
  picture?: string;
}

const { GIVEN_NAME, FULL_NAME, PHONES, THUMBNAIL } = ContactField;

/** The address book, for which the phone asks the customer; undefined when they refuse. */
export async function readContacts(): Promise<DeviceContact[] | undefined> {
  try {
    const { granted } = await requestPermissionsAsync();
    if (!granted) return undefined;
    const contacts = await Contact.getAllDetails([GIVEN_NAME, FULL_NAME, PHONES, THUMBNAIL]);
    return contacts.map(({ givenName, fullName, phones, thumbnail }) => ({
      // Companies have no given name.
      name: givenName || fullName || undefined,
      number: phones[0]?.number,
      picture: thumbnail ?? undefined,
    }));
  } catch (error) {
    console.warn('contacts:', (error as Error).message);
    return undefined;
  }
}
