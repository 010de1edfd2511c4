import { screen } from '@testing-library/react-native';
import { announce } from '@/platform/announce';
import { draw } from '@/testing/draw';
import { FailedPage } from './FailedPage';

jest.mock('@/platform/announce', () => ({ announce: jest.fn() }));

test('who waits for the app, and can’t see it, hears that it did not open', async () => {
  const title = 'Chưa mở được tài khoản của bạn';
  await draw(<FailedPage title={title} body="Hãy thử lại sau ít phút." onRetry={jest.fn()} />);
  expect(announce).toHaveBeenCalledWith(title);
  expect(screen.getByRole('heading', { name: title })).toBeTruthy();
});
