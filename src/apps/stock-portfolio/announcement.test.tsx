import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { goBack } from '@/core/navigation';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { stockPortfolioRoutes } from './routes';

const TITLE = 'Thông báo về cổ phiếu';

test('a notice that is switched on stands above the portfolio, leads to its page and can be closed', async () => {
  const { control } = connectBackend();
  const announce = (value: object) =>
    act(() => void control.documents.replace({ path: 'documents/configs/stock_home_announcement', value }));
  await clearCustomer();
  await signInAs('investor');
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioScreen']], others: ['WebViewScreen'] });
  await screen.findByText('Tổng tài sản');
  expect(screen.queryByText(TITLE)).toBeNull();

  await announce({ enabled: true, cta_url: 'https://mavelo.example/notice' });
  await screen.findByText(TITLE);
  await fireEvent.press(screen.getAllByText('Xem chi tiết')[0]!);
  await waitFor(() => expect(openScreens()).toContain('WebViewScreen'));

  await act(() => goBack());
  await fireEvent.press(await screen.findByLabelText('Đóng'));
  await waitFor(() => expect(screen.queryByText(TITLE)).toBeNull());
});
