import { screen, waitFor } from '@testing-library/react-native';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { draw } from '@/testing/draw';
import { texts } from '../../texts';
import { STWalkthrough } from './STWalkthrough';

let backend: ReturnType<typeof connectBackend>;

beforeAll(() => texts.load());
beforeEach(async () => {
  backend = connectBackend();
  await clearCustomer();
});

const completions = () => backend.sent.filter(({ body }) => body.includes('mutation complete_walk_through'));

test('a newcomer sees which step comes next, and what it earns', async () => {
  await signInAs('invested');
  await draw(<STWalkthrough refreshing={false} />);
  await screen.findByText('Mở tài khoản chứng khoán');
  await screen.findByText('Mở tài khoản để nhận quà');
  expect(completions()).toEqual([]);
});

test('who has taken all steps is told so once', async () => {
  await signInAs('investor');
  const { unmount } = await draw(<STWalkthrough refreshing={false} />);
  await screen.findByText('Bạn đã sẵn sàng đầu tư cổ phiếu!');
  await waitFor(() => expect(completions()).toHaveLength(1));
  await unmount();
  await draw(<STWalkthrough refreshing={false} />);
  await waitFor(() => expect(screen.queryByText('Bạn đã sẵn sàng đầu tư cổ phiếu!')).toBeNull());
});
