import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { connectBackend } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { homeTabBarRoutes } from '../routes';
import './AdsDetailScreen';

jest.mock('@/platform/web-view', () => ({ WebView: () => null }));

const RUNNING = { start_date: '2024-01-01T00:00:00.000Z', end_date: '2099-12-31T00:00:00.000Z' };
const OVER = { ...RUNNING, end_date: '2024-02-01T00:00:00.000Z' };

const openCampaign = async (banner: object) => {
  const backend = connectBackend();
  const value = { banners: [{ campaign_id: 7, cta: { label: 'Tích luỹ ngay' }, ...banner }] };
  backend.control.documents.replace({ path: 'realtime/ads', value });
  // A link gives its id as a text.
  await openApp({
    routes: homeTabBarRoutes,
    open: [['MenuScreen'], ['AdsDetailScreen', { campaign_id: '7' }]],
  });
};

test('a campaign that runs is shown, one that is over says so and leads back', async () => {
  await openCampaign(RUNNING);
  await screen.findByText('Tích luỹ ngay');
  await screen.unmount();

  await openCampaign(OVER);
  await screen.findByText('Chương trình này đã kết thúc.');
  await fireEvent.press(screen.getByText('Quay lại'));
  await waitFor(() => expect(openScreens()).toEqual(['MenuScreen']));
});
