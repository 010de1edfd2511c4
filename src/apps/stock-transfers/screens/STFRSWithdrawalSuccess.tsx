/*
 * Shows a withdrawal on its way, with the account it goes to and a link for naming another bank
 * account. Amount and transaction id come from the route, the bank from the store and the trading
 * account number from a read that starts on mount. The bank is held fixed from when it is first
 * known, because the link can change the stored one while this screen is still open beneath.
 */
import { useEffect, useState } from 'react';
import { navigate, popTo, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { formatDong, useFRSAccountInfo } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { HStack, STCheckSuccess, STText, WLink } from '@/libs/ui';
import { MoveResult } from '../components/MoveResult';

/**
 * Leaves this screen in place, so the customer can come back to the result after changing the
 * bank.
 */
const OtherBank = () => {
  const { t } = useTranslation();
  return (
    <HStack justifyContent="center" flexWrap="wrap" gap={4}>
      <STText>{t('stock.frs_withdrawal_success.incorrect_bank_info')}</STText>
      <WLink
        label={t('stock.frs_withdrawal_success.change_here')}
        accessibilityLabel="update-bank"
        onPress={() => navigate('UpdateBankScreen', { fromScreen: 'st_withdraw_success' })}
      />
    </HStack>
  );
};

/** The money is on its way to the customer's bank account. */
export const STFRSWithdrawalSuccess = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { amount, transactionId } = useRouteParams('STFRSWithdrawalSuccess');
  // The account that it goes to. Another one that is named here is for the next withdrawal.
  const current = useAppSelector(({ user }) => user?.bank_info);
  // Set while rendering, and guarded so that it happens once. If the store starts empty and then
  // brings account A, A is kept; when the customer later names B, the rows still show A.
  const [first, setFirst] = useState(current);
  if (!first && current) setFirst(current);
  const bank = first ?? current;
  const { frsAccountInfo, getFRSAccountInfo } = useFRSAccountInfo();
  // Until this read brings the account, its row shows an empty value and the rest of the screen is
  // complete without it.
  useEffect(() => {
    void getFRSAccountInfo();
    logEvent('stock_withdrawal_created');
  }, [getFRSAccountInfo, logEvent]);
  const text = 'stock.frs_withdrawal_success';
  return (
    <MoveResult
      mark={<STCheckSuccess />}
      title={t(`${text}.withdrawal_title`)}
      amount={formatDong(amount)}
      description={t(`${text}.withdrawal_description`)}
      rows={[
        { label: t(`${text}.row_account_name`), value: bank?.account_owner ?? '' },
        { label: t(`${text}.row_stock_account`), value: frsAccountInfo?.trading_account_number ?? '' },
        { label: t(`${text}.row_bank_name`), value: bank?.bank_name ?? '' },
        { label: t(`${text}.row_account_number`), value: bank?.account_number ?? '' },
        { label: t(`${text}.row_transaction_id`), value: transactionId },
      ]}
      note={<OtherBank />}
      button={{ label: t(`${text}.complete`), id: 'complete-withdrawal' }}
      onLeave={() => popTo('STPortfolioScreen')}
    />
  );
};
