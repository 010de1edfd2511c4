export { ALLOWED_CONTACT_PERMISSIONS, allowsContacts, requestContactsPermission } from './access';
export { GET_USER_CONTACTS, type UserContact } from './documents';
export { getContactsFromDevice, type DeviceContact } from './phoneBook';
export { useContacts } from './useContacts';
export { useHasPhoneBook } from './useHasPhoneBook';
