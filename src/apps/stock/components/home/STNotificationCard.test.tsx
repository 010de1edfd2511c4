import { screen, within } from '@testing-library/react-native';
import { connectBackend } from '@/testing/backend';
import { draw } from '@/testing/draw';
import type { StockNotification } from '../../api/notifications';
import { texts } from '../../texts';
import { STNotificationCard } from './STNotificationCard';

beforeAll(() => texts.load());
beforeEach(() => void connectBackend());

test('who has not allowed notifications can reach the invitation to do so, and the notice itself', async () => {
  const heading = 'Đã mua MBB';
  const notification = { id: '1', read: false, headings: { vi: heading, en: heading }, contents: null };
  await draw(
    <STNotificationCard
      notification={{ ...notification, app_url: null, created_at: null } as StockNotification}
      fromScreen="STHomeScreen"
      hideSeparatorLine
      isAllowedNotification={false}
    />,
  );
  const buttons = screen.getAllByRole('button');
  expect(buttons).toHaveLength(2);
  for (const button of buttons) expect(within(button).queryAllByRole('button')).toEqual([]);
  screen.getByRole('button', { name: heading });
});
