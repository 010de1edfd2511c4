import { useOpening, useSending } from '@/core/hooks';
import { navigate, push } from '@/core/navigation';
import {
  knowAccounts,
  openFRSAccount,
  ownAccountOf,
  stockCreateFRSAccountFlow,
  useStockGift,
  type StockRewardAsset,
  type StockUserReward,
} from '@/core/stock';
import { store } from '@/core/state';
import { t, tx } from '@/core/texts';
import { showError, showFailure } from '@/core/toast';
import { showWait } from '@/core/utils';
import type { ReceivedGift } from '../../components/rows';

const SCREEN = 'STListOfAllStockGift';

const celebrate = ({ amount, description }: { amount?: number | null; description?: string | null }) =>
  navigate('STStockGiftCelebration', { amount: amount ?? 0, description: description ?? '' });

/** Goes to where a step is taken. */
const take = (step?: string | null) => {
  if (step === 'BUY_FRS_STOCK') navigate('STOnboardingStockListing', { shouldRedirectToStock: false });
  if (step === 'FRS_DEPOSIT') push('STFRSDepositInfo', { from_screen: SCREEN });
};

/** What a press on a gift leads to. */
export const useGiftPress = (reload: () => void) => {
  const { claimReward } = useStockGift();

  const [createAccount, isOpening] = useSending(async (email: string, then: () => void) => {
    if (!(await openFRSAccount(email))) return undefined;
    reload();
    return then;
  });
  /** Opens the own account once its terms are accepted. */
  const openAccount = (then: () => void) =>
    stockCreateFRSAccountFlow.start({
      fromScreen: SCREEN,
      onAgree: ({ email }) => void createAccount(email, then),
    });

  const [reward] = useSending(async ({ id, status, reward_asset: asset }: StockUserReward) => {
    if (status !== 'CLAIMABLE') {
      if (asset?.required_action === 'CREATE_FRS_ACCOUNT') openAccount(() => undefined);
      else take(asset?.required_action);
      return;
    }
    const { answer, refusal } = await claimReward(id);
    if (answer?.isClaimed) return () => celebrate(asset ?? {});
    if (answer?.message) showError(tx(answer.message));
    else if (refusal) showFailure(refusal);
    else showError(t('stock.stock_gift.unclear'));
  });

  const [freeStocks] = useOpening(async ([first]: ReceivedGift[]) => {
    if (!first?.id) return undefined;
    const giftId = first.id;
    const choose = () => navigate('STSelectFreeStockGift', { giftId, idType: 'gift_received_id' });
    await knowAccounts(['own']);
    const account = ownAccountOf(store.getState().stock);
    if (account === 'unknown') return () => showFailure();
    if (account !== 'none') return choose;
    // The claim itself opens the account for the shares.
    return () => stockCreateFRSAccountFlow.start({ fromScreen: SCREEN, onAgree: choose });
  });

  return {
    /** The account is being opened. */
    isOpening,
    reward: (pressed: StockUserReward) => showWait(reward(pressed)),
    rewardAsset: (asset: StockRewardAsset) =>
      openAccount(() => {
        if (asset.required_action === 'CREATE_FRS_ACCOUNT') celebrate(asset);
        else take(asset.required_action);
      }),
    freeStocks,
  };
};
