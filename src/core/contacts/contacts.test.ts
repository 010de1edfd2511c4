import { act, renderHook } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { store } from '@/core/state';
import * as phoneBook from '@/platform/contacts';
import { permissions, type PermissionStatus } from '@/platform/permissions';
import { connectBackend, signInAs } from '@/testing/backend';
import { updateContactsPermission } from '../state/slices/gs';
import { requestContactsPermission, useContacts } from '.';
import { navigate } from '../navigation';

jest.mock('../navigation', () => ({ navigate: jest.fn() }));

const contact = (id: string, phoneNumbers: string[], name = '') => ({
  id,
  name,
  givenName: 'An',
  familyName: 'Lê',
  phoneNumbers,
});

afterEach(() => jest.restoreAllMocks());

test.each<[os: typeof Platform.OS, PermissionStatus, PermissionStatus, string]>([
  ['android', 'denied', 'granted', 'granted'],
  ['ios', 'denied', 'limited', 'limited'],
  ['android', 'denied', 'denied', 'denied'],
  ['android', 'denied', 'blocked', 'guide'],
  ['ios', 'denied', 'blocked', 'denied'],
  ['ios', 'blocked', 'blocked', 'guide'],
  ['web', 'unavailable', 'unavailable', 'denied'],
])('the phone book on %s: %s before, %s after the question', async (os, before, after, expected) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(permissions, 'check').mockResolvedValue(before);
  jest.spyOn(permissions, 'request').mockResolvedValue(after);
  const heard: string[] = [];
  jest.mocked(navigate).mockImplementation(() => void heard.push('guide'));
  await requestContactsPermission({
    onGranted: (status) => heard.push(status),
    onDenied: () => heard.push('denied'),
  });
  expect(heard).toEqual([expected]);
});

test('the phone book is sent whole; what can’t be sent is still there for the screen', async () => {
  const backend = connectBackend();
  await signInAs('verified');
  jest
    .spyOn(phoneBook, 'readContacts')
    .mockResolvedValue([
      contact('1', ['+84 90-123 4505', '0999']),
      contact('2', []),
      contact('3', ['0901234506'], 'Lan'),
    ]);
  const onPermissionDenied = jest.fn();
  const { result } = await renderHook(() => useContacts({ onPermissionDenied }));
  await act(() => result.current.getContacts());
  expect(onPermissionDenied).toHaveBeenCalledTimes(1);
  store.dispatch(updateContactsPermission({ isAllowedContact: true }));
  backend.control.faults.add({
    kind: 'refusing',
    operation: 'create_user_contacts',
    message: 'common.error',
  });
  await act(() => result.current.getContacts());
  expect(result.current.phoneNumbers).toEqual(['+8490-1234505', '0901234506']);
  expect(backend.sent.at(-1)?.body).toContain(
    '"userContacts":[{"name":"An  Lê","phone":"+8490-1234505"},{"name":"Lan","phone":"0901234506"}]',
  );
});
