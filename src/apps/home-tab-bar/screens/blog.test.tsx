import { act, waitFor } from '@testing-library/react-native';
import { BLOG_URL } from '@/core/constants';
import { goBack, navigate } from '@/core/navigation';
import type { WebViewProps } from '@/platform/web-view';
import { openApp } from '@/testing/openApp';
import { homeTabBarRoutes } from '../routes';

const mockPage = jest.fn<null, [WebViewProps]>(() => null);
jest.mock('@/platform/web-view', () => ({ WebView: (props: WebViewProps) => mockPage(props) }));
const mockLogVisit = jest.fn();
jest.mock('@/core/tracking', () => ({
  ...jest.requireActual('@/core/tracking'),
  useLogReadVisit: () => mockLogVisit,
}));

test.each([
  [undefined, ''],
  [{ slug: 'thoi-quen-tich-luy' }, 'thoi-quen-tich-luy'],
])('the blog opens %j, and each return to it counts as a visit', async (params, path) => {
  mockLogVisit.mockClear();
  await openApp({ routes: homeTabBarRoutes, open: [['BlogScreen', params]], others: ['MenuScreen'] });
  const source = { uri: `${BLOG_URL}/${path}?utm_source=Mavelo_App/&webview=1` };
  await waitFor(() => expect(mockPage).toHaveBeenLastCalledWith(expect.objectContaining({ source })));
  expect(mockLogVisit).toHaveBeenCalledTimes(1);
  await act(async () => navigate('MenuScreen'));
  await act(async () => goBack());
  expect(mockLogVisit).toHaveBeenCalledTimes(2);
});
