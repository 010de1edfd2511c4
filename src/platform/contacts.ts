export type PhoneContact = {
  id: string;
  /** The name as the phone book shows it. */
  name?: string;
  givenName?: string;
  middleName?: string;
  familyName?: string;
  phoneNumbers: string[];
};

/** The whole phone book. Rejects when the customer doesn't allow it. */
export type ReadContacts = () => Promise<PhoneContact[]>;

export const readContacts: ReadContacts = async () => {
  const { Fields, getContactsAsync } = await import('expo-contacts/legacy');
  const { data } = await getContactsAsync({
    fields: [Fields.Name, Fields.FirstName, Fields.MiddleName, Fields.LastName, Fields.PhoneNumbers],
  });
  return data.map((contact) => ({
    id: contact.id,
    name: contact.name,
    givenName: contact.firstName,
    middleName: contact.middleName,
    familyName: contact.lastName,
    phoneNumbers: (contact.phoneNumbers ?? []).flatMap(({ number }) => number ?? []),
  }));
};
