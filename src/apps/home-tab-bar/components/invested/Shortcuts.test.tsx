import { act, screen, waitFor } from '@testing-library/react-native';
import { initFundPartner } from '@/core/funds';
import { forgetCustomer, store } from '@/core/state';
import { keepKnown } from '@/core/state/slices/lastKnown';
import { setMaveloLocalProducts } from '@/core/state/slices/maveloProduct';
import { initUserInvestedStatus } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { draw } from '@/testing/draw';
import { Shortcuts } from './Shortcuts';

const PLACE = 'home_screen.shortcut_mf.touch_area';

test('the funds keep their place until an answer takes it, and the next start remembers that', async () => {
  const { control } = connectBackend();
  control.documents.change({
    path: 'documents/configs/mf_dc_white_list',
    fields: { is_enable: true, user_ids: [] },
  });
  await signInAs('verified');
  const on = (order: number) => ({ enabled: true, order, tag: '' });
  store.dispatch(setMaveloLocalProducts({ sa: on(1), mf: on(2), ref: on(3) }));
  const { unmount } = await draw(<Shortcuts isHideKafiProduct />);
  const places = () => screen.getByTestId('home_screen.shortcut_sa.touch_area').parent?.children.length;
  expect(places()).toBe(3);
  expect(screen.queryByTestId(PLACE)).toBeNull();

  // A silent partner says neither yes nor no.
  control.faults.add({ kind: 'failing', operation: 'mf_partner' });
  await act(initFundPartner);
  await screen.findByTestId(PLACE);

  control.faults.clear();
  await act(initUserInvestedStatus);
  await act(initFundPartner);
  await waitFor(() => expect(places()).toBe(2));

  await unmount();
  const { lastKnown } = store.getState();
  store.dispatch(forgetCustomer());
  store.dispatch(keepKnown(lastKnown));
  await draw(<Shortcuts isHideKafiProduct />);
  expect(places()).toBe(2);
});
