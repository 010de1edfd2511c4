import { useEffect, useState } from 'react';
import { FrsPartnerConvertPromotion } from '@/core/constants/stock';
import { useFocusedRead, useSending } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useConversionConfig } from '@/core/securities';
import { useAppDispatch } from '@/core/state';
import { setFRSAccountPromotionType } from '@/core/state/slices/stock';
import { GET_FRS_CASH_HOLDINGS, useFRSPromotionType, useFRSTNCMigration } from '@/core/stock';
import { askFRS, type ApiError } from '@/core/graphql';
import i18n, { t, tx } from '@/core/texts';
import { showError, showFailure, showToast } from '@/core/toast';
import { selectPromotion } from '../../api/conversions';

const { REWARD, FREE_TAX } = FrsPartnerConvertPromotion;

const readCash = async () => (await askFRS(GET_FRS_CASH_HOLDINGS)).data?.get_frs_stock_account?.cash_holdings;

/** What the customer can get for the move, chooses, or has chosen. */
export const usePromotion = () => {
  const dispatch = useAppDispatch();
  const { enabled_mavelo_conversion_promo: isOn = false } = useConversionConfig();
  const { promotionType: chosen, fetchFrsPromotionType, loading } = useFRSPromotionType();
  const { acceptMigration } = useFRSTNCMigration();
  const { data: cash, state: cashState, retry } = useFocusedRead(readCash);
  const [pressed, setPressed] = useState<FrsPartnerConvertPromotion>();
  useEffect(() => {
    void fetchFrsPromotionType();
    // Only the opening of the screen asks.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  // Whoever holds no shares has no tax to save.
  const holdsShares = (cash?.total_available_market_value ?? 0) > 0;
  const offered = !isOn || chosen ? [] : holdsShares ? [REWARD, FREE_TAX] : [REWARD];
  const selected = offered.find((one) => one === pressed) ?? offered[0];
  // Only a choice hangs on the shares.
  const state = isOn && !chosen ? cashState : 'read';

  const choose = async (type: FrsPartnerConvertPromotion) => {
    const { status, message } = (await selectPromotion(type)) ?? {};
    if (status === 'success') {
      dispatch(setFRSAccountPromotionType({ promotionType: type }));
      return true;
    }
    const wasChosen = message === 'already_selected';
    if (wasChosen) showToast(t('stock.rodizo_transfer_promotion.already_selected'));
    else showError(message && i18n.exists(message) ? tx(message) : t('common.error'));
    return wasChosen;
  };

  const goOn = () => navigate('STRodizoTransferGuideScreen');
  const [onTransfer, isSending] = useSending(async () => {
    void acceptMigration();
    try {
      if (offered.length && !(selected && (await choose(selected)))) return;
      return goOn;
    } catch (error) {
      // The choice may stand, and only its answer be lost.
      if ((await fetchFrsPromotionType()) === selected) return goOn;
      showFailure(error as ApiError);
    }
  });

  return {
    isOn,
    chosen,
    offered,
    selected,
    select: (promotion: FrsPartnerConvertPromotion) => !isSending && setPressed(promotion),
    state,
    retry,
    onTransfer,
    canTransfer: state === 'read',
    isBusy: isSending || loading || state === 'loading',
  };
};
