/*
 * Checks the order histories in three respects: the range of days follows the clock, chosen days
 * outlast a closed sheet, and orders with equal numbers stay apart. The first two tests work
 * through the opened screen, the last one on the paging hook alone. Expected dates come from
 * getDateRange, the app's own helper, so they hold on whatever day the tests run.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { goBack, navigate } from '@/core/navigation';
import { getDateRange, useWSOrderPages } from '@/core/stock';
import { clearCustomer } from '@/core/user';
import { changeAnswers, connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { stockPortfolioRoutes } from './routes';
import './screens/STRodizoTransactionByCodeScreen'; // Else its code loads while the test waits for the screen.

test('who comes back the next day finds the orders of that day, too', async () => {
  const { control } = connectBackend();
  await signInAs('investor');
  // A function and not a value, so that the second call works out the range anew after the clock
  // has moved by 86,400 seconds, one day.
  const shown = () => Object.values(getDateRange(30)).join(' - ');
  await openApp({
    routes: stockPortfolioRoutes,
    open: [['STRodizoTransactionByCodeScreen', { code: 'FPT', subAccountNo: '068C000001.1' }]],
    others: ['SettingScreen'],
  });
  await screen.findByText(shown());
  await act(() => navigate('SettingScreen'));
  control.clock.advance({ seconds: 86_400 });
  await act(goBack);
  await screen.findByText(shown());
});

test('days that were chosen and not searched for stand when the sheet opens again', async () => {
  connectBackend();
  await clearCustomer();
  await signInAs('investor');
  await openApp({
    routes: stockPortfolioRoutes,
    open: [['STRodizoTransactionByCodeScreen', { code: 'FPT', subAccountNo: '068C000001.1' }]],
  });
  const { startDate } = getDateRange(30);
  // Picks a day that differs from the start: 12/03/2024 becomes 05/03/2024, and a start on the
  // 05th becomes the 06th. Both days exist in every month.
  const chosen = startDate.replace(/^../, startDate.startsWith('05') ? '06' : '05');
  await fireEvent.press(await screen.findByText('Thời gian'));
  await fireEvent.press(await screen.findByText(startDate));
  // Number() drops the leading zero, so '05' leads to the id day_5.
  await fireEvent.press(screen.getByTestId(`date_picker.day_${Number(chosen.slice(0, 2))}.touch_area`));
  await fireEvent.press(screen.getByText('Xác nhận'));
  await screen.findByText(chosen);
  await fireEvent.press(screen.getByLabelText('Đóng'));
  // Closing without a search must leave the dates on the screen as they were; the choice shows
  // again only inside the reopened sheet.
  expect(screen.queryByText(chosen)).toBeNull();
  await fireEvent.press(screen.getByText('Thời gian'));
  await screen.findByText(chosen);
});

test('orders of two days at the broker show, though both have the same number', async () => {
  connectBackend();
  await clearCustomer();
  await signInAs('investor');
  // Gives every order in the answers the number 1. Rows told apart by number alone would then
  // shrink from two to one.
  changeAnswers((text) => text.replaceAll(/"order_id":"\d+"/g, '"order_id":"1"'));
  const { result } = await renderHook(() => useWSOrderPages(), { wrapper: NavigationContainer });
  await waitFor(() => expect(result.current.state).toBe('read'));
  expect(result.current.rows).toHaveLength(2);
});
