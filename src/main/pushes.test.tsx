// What a push tells of is on the screen that shows, too.
import { screen, waitFor } from '@testing-library/react-native';
import { useFcmForegroundNotification } from '@/core/links';
import { push, type PushMessage } from '@/platform/push';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { seededCustomers } from '../../backend/index';
import { savePaid } from '../../backend/savings/orders';
import { OUTSIDE } from '../../backend/ledger/ledger';
import { SCREENS } from './routes';

const name = 'SavingPortfolioScreen';

const Pushes = () => {
  useFcmForegroundNotification();
  return null;
};

test('money that arrives is in the totals as soon as the push says so', async () => {
  const listeners: ((message: PushMessage) => void)[] = [];
  jest.spyOn(push, 'onMessage').mockImplementation((listener) => {
    listeners.push(listener);
    return () => undefined;
  });
  const backend = connectBackend();
  await signInAs('invested');
  await SCREENS[name]!.preload?.();
  await openApp({ routes: { [name]: SCREENS[name] }, open: [['HomeTabBar'], [name]], above: <Pushes /> });
  const total = () =>
    screen.getByTestId('saving_portfolio_screen.total_saving.text').props.children as string;
  await settled(backend);
  const before = total();

  const { id } = seededCustomers.invested;
  savePaid(backend.store, backend.store.customers.get(id)!, {
    from: OUTSIDE,
    amount: 1_000_000,
    memo: 'sent',
  });
  await settled(backend);
  expect(total()).toBe(before);
  const notification = { title: 'Tích luỹ thành công' };
  const asked = () => backend.sent.filter(({ body }) => body.includes('portfolioSavingsV2')).length;
  const askedBefore = asked();
  for (const tell of [...listeners, ...listeners]) tell({ notification, data: { type: 'fcm' } });
  const inDigits = (text: string) => Number(text.replace(/\D/g, ''));
  await waitFor(() => expect(inDigits(total())).toBe(inDigits(before) + 1_000_000));
  // Several at once are one reason to look.
  expect(asked()).toBe(askedBefore + 1);
});
