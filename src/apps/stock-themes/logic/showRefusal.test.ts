import '@/libs/ui/texts/wealth';
import * as toast from '@/core/toast';
import { showRefusal } from './showRefusal';

test.each([
  ['an error', { graphQLErrors: [{ message: 'tmt_theme_not_subscribe_yet' }] }, undefined],
  ['an answer', undefined, 'tmt_theme_not_subscribe_yet'],
])('a refusal that comes as %s is told in words', (_, error, reason) => {
  const shown = jest.spyOn(toast, 'showError').mockImplementation();
  showRefusal(error, reason);
  expect(shown).toHaveBeenCalledWith('Bạn cần đăng ký giỏ cổ phiếu này trước.');
});
