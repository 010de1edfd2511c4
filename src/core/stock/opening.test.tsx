import { act } from '@testing-library/react-native';
import { navigate } from '@/core/navigation';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { handleLogicAfterCreateFrsAccount, openFRSAccount, stockCreateFRSAccountFlow } from '.';

test('a new own account calls nobody away from what they have gone on to', async () => {
  const { holdAnswer } = connectBackend();
  await signInAs('verified');
  await openApp({
    routes: {},
    open: [['STPortfolioScreen']],
    others: ['STFRSTAndC', 'STStockGiftCelebration', 'CreatePinCodeScreen', 'FSWithdrawInputScreen'],
  });
  stockCreateFRSAccountFlow.onAgree = async ({ email }) => {
    if (await openFRSAccount(email)) await handleLogicAfterCreateFrsAccount({ directToCreatePin: true });
  };
  const { arrived, answer } = holdAnswer({ operation: 'create_frs_stock_account' });
  const opened = stockCreateFRSAccountFlow.agree({ email: 'an@example.com' });
  await arrived;
  await act(async () => navigate('FSWithdrawInputScreen'));
  answer();
  await act(async () => opened);
  expect(openScreens()).toEqual(['STPortfolioScreen', 'FSWithdrawInputScreen']);

  await act(async () => stockCreateFRSAccountFlow.agree({ email: 'an@example.com' }));
  expect(openScreens()).toHaveLength(3);
});
