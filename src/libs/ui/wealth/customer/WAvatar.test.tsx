import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { photos } from '@/platform/photos';
import { files } from '@/platform/files';
import { store, updateUserInfo } from '@/core/state';
import { changeSession } from '@/core/session/current';
import { WAvatar } from '@/libs/ui';
import { draw } from '@/testing/draw';
import { nextTurn } from '@/testing/turns';

const PICKED = { uri: 'file:///a.jpg', type: 'image/jpeg', fileName: 'a.jpg', width: 900, height: 900 };
const NEW = 'https://pictures.example/new.jpg';

test.each([
  ['nothing picked', [], true, 200, undefined],
  ['a picture that cannot be made smaller', [PICKED], false, 200, undefined],
  ['refused by the server', [PICKED], true, 403, undefined],
  ['uploaded', [PICKED], true, 200, NEW],
  ['uploaded when somebody else is signed in', [PICKED], true, 200, undefined],
])('a new picture: %s', async (name, assets, canResize, status, avatar) => {
  jest.spyOn(photos, 'pick').mockResolvedValue(assets);
  jest
    .spyOn(photos, 'resize')
    .mockImplementation(() =>
      canResize
        ? Promise.resolve({ uri: 'file:///s.jpg', name: 's.jpg' })
        : Promise.reject(new Error('broken')),
    );
  jest.spyOn(files, 'upload').mockImplementation(async () => {
    if (name.includes('somebody else')) changeSession();
    return status;
  });
  globalThis.fetch = async () =>
    Response.json({ data: { upload_url: { upload_signed_url: 'https://put.example', resource_url: NEW } } });
  store.dispatch(updateUserInfo({ avatar: 'old.svg' }));
  const onUpdate = jest.fn();

  await draw(<WAvatar avatar="old.svg" onUpdate={onUpdate} />);
  await fireEvent.press(screen.getByTestId('.avatar.touch_area'));
  await nextTurn();
  await waitFor(() => expect(screen.queryByText(/%$/)).toBeNull());

  expect(onUpdate.mock.calls).toEqual(avatar ? [[avatar]] : []);
  expect(store.getState().user?.avatar).toBe(avatar ?? 'old.svg');
});
