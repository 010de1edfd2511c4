import { useState } from 'react';
import { openDCAccount, readCanBuyAtPartner, readIsPartnerFund, useROVOVAccount } from '@/core/funds';
import { useOpening } from '@/core/hooks';
import { navigate, type RouteName } from '@/core/navigation';
import { store } from '@/core/state';
import { updateMFBuyInfo } from '@/core/state/slices/home';
import { showFailure } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';

interface FundToBuy {
  id?: string | null;
  code?: string | null;
  name?: string | null;
}

interface Held {
  /** The customer adds to what is held with us, and stays here once there is an account at the partner. */
  isHeldHere?: boolean;
  /** The customer adds to what is held at the partner. */
  isHeldThere?: boolean;
  /** Whom the event names: where the fund is held. Else it is where it is bought. */
  heldAt?: 'dc' | 'mavelo';
}

/**
 * The way into buying a fund. The partner's funds are bought at the partner, by whoever may do so: without an account
 * there the way leads into its opening.
 */
export const useBuyFund = (fromScreen: RouteName, { isHeldHere, isHeldThere, heldAt }: Held = {}) => {
  useROVOVAccount();
  const logEvent = useLogEvent();
  const [isAccountExisting, setIsAccountExisting] = useState(false);

  const [buy, isOpening] = useOpening(async ({ id, code, name }: FundToBuy) => {
    if (!id) return undefined;
    const isPartnerFund = isHeldThere ?? (await readIsPartnerFund(code));
    if (isPartnerFund === undefined) return () => showFailure();
    const hasAccount = isPartnerFund && (await readCanBuyAtPartner(isHeldThere));
    if (hasAccount === undefined) return () => showFailure();
    const isAtPartner = isHeldThere ?? (isPartnerFund && !(isHeldHere && hasAccount));
    logEvent('select_item', {
      product_type: 'mf',
      property_id: id,
      property_name: name ?? '',
      partner: heldAt ?? (isAtPartner ? 'dc' : 'mavelo'),
      from_screen: fromScreen,
    });
    const partnerFund = store.getState().openROVOV.partner?.funds?.find((fund) => fund?.code === code);
    const fundId = partnerFund?.id ?? (isHeldThere ? id : undefined);
    if (!isAtPartner)
      return () => {
        // An amount was typed for the fund that was chosen then.
        const { mfBuyInfo: last } = store.getState().home;
        const amount = last?.id === id ? last.amount : undefined;
        store.dispatch(updateMFBuyInfo({ id, code: code ?? '', amount }));
        navigate('MFBuyInputScreen', { id });
      };
    if (!hasAccount)
      return () => setIsAccountExisting(!openDCAccount({ fromScreen, fundId, isHolder: isHeldHere }));
    return fundId && (() => navigate('MFDCBuyInputScreen', { id: fundId }));
  });
  return {
    buy,
    isOpening,
    existingPopup: { visible: isAccountExisting, onClose: () => setIsAccountExisting(false) },
  };
};
