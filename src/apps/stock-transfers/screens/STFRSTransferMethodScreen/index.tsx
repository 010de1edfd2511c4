/*
 * Shows what can move out of the own account and leads on to the cash or the stock path. A card
 * press remembers the kind and opens the account choice; the chosen account goes into the store,
 * and the next screen follows from `NEXT`. Cash holdings and partner accounts are read together
 * but fail apart: without holdings the screen shows a list state with its own retry, while unread
 * accounts get a toast and a retry inside the choice.
 */
import { useEffect, useState } from 'react';
import { askFRS } from '@/core/graphql';
import { useFocusedRead } from '@/core/hooks';
import { navigate, push } from '@/core/navigation';
import { usePartnerAccount } from '@/core/securities';
import { useAppDispatch } from '@/core/state';
import { setSubAccountToTransfer } from '@/core/state/slices/stock';
import { GET_FRS_CASH_HOLDINGS, useRodizoAssets, type PartnerSubAccount } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showError, showFailure } from '@/core/toast';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  WLink,
  WListState,
  WPlaceholder,
} from '@/libs/ui';
import { STTransferCash, STTransferStock } from './cards';
import { STChooseAccountModal } from './STChooseAccountModal';

const ID = 'transfer_method';
/** The choice closes before the next screen opens, in ms. */
const CLOSES = 500;

/**
 * The keys are also the type of `kind`, so a new kind of move needs its screen here.
 */
const NEXT = { cash: 'STConfirmTransferBuyPowerScreen', stock: 'STTransferStockSelectionScreen' } as const;

/** What can move, and where to; read anew on each visit. */
const useAssets = () => {
  // The partner's accounts come from this hook's own state, so the result of `fetchData()` isn't
  // used below; it is awaited there just for its timing.
  const { listAccount, isRead, isError, fetchData } = useRodizoAssets();
  const assets = useFocusedRead(async () => {
    // Both requests start at once, and the read settles when both have. A rejection of either one
    // rejects the whole read.
    const [own] = await Promise.all([askFRS(GET_FRS_CASH_HOLDINGS), fetchData()]);
    return own.data?.get_frs_stock_account?.cash_holdings;
  });
  // An error counts only as long as `isRead` is false, so a failed later read brings up neither
  // the toast nor the retry once the accounts are there.
  const isUnread = !isRead && isError;
  // Keyed on the flag, so that a failure is reported once and not on each render. The toast comes
  // again only after the flag has been false in between.
  useEffect(() => {
    if (isUnread) showFailure();
  }, [isUnread]);
  return { ...assets, listAccount, isUnread, readAccounts: fetchData };
};

const Cards = () => (
  <Box gap={16}>
    <WPlaceholder height={156} radius={16} />
    <WPlaceholder height={236} radius={16} />
  </Box>
);

/** Whether cash or shares of the own account move to the partner. */
export const STFRSTransferMethodScreen = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { isUnknown, hasRodizoAccount, needsLogin } = usePartnerAccount();
  const { data, state, retry, listAccount, isUnread, readAccounts } = useAssets();
  // One modal serves both cards, so the kind has to be kept until an account is chosen.
  const [kind, setKind] = useState<keyof typeof NEXT>('cash');
  const [isChoosing, setIsChoosing] = useState(false);
  const choose = (next: typeof kind) => {
    setKind(next);
    setIsChoosing(true);
  };
  // The modal closes first and the account is stored before the check, so it stays in the store
  // even if the customer is turned back. With `hasRodizoAccount` false and `isUnknown` true the
  // customer goes on; with both false the error shows. `needsLogin` stops the move in either case.
  const goOn = (account: PartnerSubAccount) => {
    setIsChoosing(false);
    // The PIN screen reads the receiving sub-account's number from this slice, not from route
    // parameters.
    dispatch(setSubAccountToTransfer(account));
    // Customers who have chosen one of its accounts have one, whatever the partner hasn't told yet.
    if (!(hasRodizoAccount || isUnknown) || needsLogin) showError(t('stock.require_rodizo_account'));
    else setTimeout(() => navigate(NEXT[kind]), CLOSES);
  };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('stock.transfer_assets')}
        centerTitle={false}
        right={
          <WLink
            label={t('stock.rodizo_transfer_guide.see_guide')}
            accessibilityLabel="see-guide"
            onPress={() => push('STRodizoTransferGuideScreen', { canContinue: false })}
          />
        }
        testIDScreen={ID}
      />
      {data ? (
        <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 16 }}>
          <STTransferCash cash={data.buying_power} onPress={() => choose('cash')} />
          <STTransferStock marketValue={data.total_available_market_value} onPress={() => choose('stock')} />
        </ScrollView>
      ) : (
        <WListState
          padding={SCREEN_PADDING_HORIZONTAL}
          state={state}
          what={t('stock.transfer_assets_what')}
          placeholder={<Cards />}
          onRetry={retry}
          testIDScreen={ID}
        />
      )}
      <STChooseAccountModal
        visible={isChoosing}
        accounts={listAccount}
        onRetry={isUnread ? () => void readAccounts() : undefined}
        onContinue={goOn}
        onClose={() => setIsChoosing(false)}
      />
    </Box>
  );
};
