import { useEffect } from 'react';
import { Config } from '@/core/config';
import { useVisits } from '@/core/hooks';
import { goBack } from '@/core/navigation';
import { useWSAccountInfo } from '@/core/portfolio';
import { formatDong } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { STButton, STInfoItem, STInfoTable, STText, WUnread } from '@/libs/ui';
import { openUrl } from '@/platform/open-url';
import { BrokerFrame } from '../components/BrokerFrame';

/** The broker pays out whoever calls: how much there is, and whom to call. */
export const STWSWithdrawal = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { accountInfo, state, getWSAccountInfo } = useWSAccountInfo();
  useEffect(() => logEvent('stock_visit_withdrawal', { stock_account: 'ACBS' }), [logEvent]);
  // Whoever comes back from the call finds what is left.
  useVisits(getWSAccountInfo);
  const { buying_power, trading_account_number, bank_account_bank_name, bank_account_number } =
    accountInfo ?? {};
  const bank = [bank_account_bank_name, bank_account_number].filter(Boolean).join(' ');
  const phone = Config.ACBS_SUPPORT_HOTLINE;
  return (
    <BrokerFrame
      roundBackIcon
      title={t('stock.ws_withdrawal.withdrawal_to_bank_account_label')}
      onBackPress={goBack}
      footer={
        <STButton
          title={t('stock.ws_withdrawal.call_operator_to_withdraw')}
          accessibilityLabel="call-to-support-ws-withdrawal"
          onPress={() => void openUrl(`tel:${phone}`)}
        />
      }
    >
      <STText>{t('stock.ws_withdrawal.withdrawal_description', { phone })}</STText>
      <STInfoTable>
        <STInfoItem label={t('stock.ws_withdrawal.cash_can_be_withdrawn')} value={formatDong(buying_power)} />
        <STInfoItem label={t('stock.ws_withdrawal.acbs_account')} value={trading_account_number ?? '--'} />
        <STInfoItem label={t('stock.ws_withdrawal.receiving_account')} value={bank || '--'} />
      </STInfoTable>
      {state === 'failed' ? (
        <WUnread
          what={t('common.data')}
          onRetry={() => void getWSAccountInfo()}
          testIDScreen="st_ws_withdrawal"
        />
      ) : null}
    </BrokerFrame>
  );
};
