export {
  ALLOWED_CONTACT_PERMISSIONS,
  allowsContacts,
  checkContactsPermission,
  requestContactsPermission,
} from './access';
export { CREATE_USER_CONTACT, GET_USER_CONTACTS, type UserContact } from './documents';
export { getContactsFromDevice, type DeviceContact } from './phoneBook';
export { useContacts } from './useContacts';
export { useHasPhoneBook } from './useHasPhoneBook';
