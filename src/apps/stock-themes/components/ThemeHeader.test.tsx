/*
 * Walks through the menu to the cancel question and checks which consequence it names, for a
 * running subscription and for one that ended unpaid.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { draw } from '@/testing/draw';
import type { Theme } from '../api/theme';
import { useCancelling } from '../logic/useCancelling';
import { texts } from '../texts';
import { ThemeHeader } from './ThemeHeader';

beforeAll(() => texts.load());

test.each([
  ['runs', false, /đến hết ngày 09\/03\/2027. Sau đó bạn có 2 ngày/],
  ['has ended unpaid', true, /đã kết thúc.* sau ngày 11\/03\/2027/],
])('who cancels a subscription that %s reads what becomes of the basket', async (_, hasEnded, expected) => {
  // `unsubscribed_at` has to be null, or the menu button isn't drawn. 16:59:59 UTC is the last
  // second of 9 March at UTC+7, hence 09/03 in the text.
  const theme = {
    id: 'theme-banks',
    is_forced_selling: hasEnded,
    subscription: { id: 's', planId: 'p', ended_at: '2027-03-09T16:59:59.000Z', unsubscribed_at: null },
    theme_basket: { basket_portfolio_items: [{}] },
  } as unknown as Theme;
  // `useCancelling` is a hook, so it needs a component to run in.
  const Header = () => (
    <ThemeHeader theme={theme} isLoading={false} cancelling={useCancelling(theme, jest.fn())} />
  );
  await draw(<Header />);
  await fireEvent.press(screen.getByLabelText('Tuỳ chọn'));
  await fireEvent.press(await screen.findByText('Huỷ gói đăng ký'));
  await screen.findByText(expected);
});
