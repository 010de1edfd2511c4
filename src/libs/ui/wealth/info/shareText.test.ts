import Toast from 'react-native-toast-message';
import { clipboard } from '@/platform/clipboard';
import { shareText } from './shareText';

test.each([
  ['a share sheet', true],
  ['none', false],
])('a text is also copied where there is no other way: %s', async (_, hasSheet) => {
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  show.mockClear();
  const share = jest.fn(async () => undefined);
  Object.assign(globalThis.navigator, { canShare: () => hasSheet, share });
  await clipboard.copy('before');
  await shareText({ message: 'Mavelo' });
  expect(await clipboard.read()).toBe(hasSheet ? 'before' : 'Mavelo');
  expect(show).toHaveBeenCalledTimes(hasSheet ? 0 : 1);
  expect(share).toHaveBeenCalledTimes(hasSheet ? 1 : 0);
});
