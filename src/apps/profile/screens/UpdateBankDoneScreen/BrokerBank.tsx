import { useCallback } from 'react';
import { Config } from '@/core/config';
import { useVisits } from '@/core/hooks';
import { useWSAccountInfo } from '@/core/portfolio';
import { useAppSelector } from '@/core/state';
import { isAccountOpen, useAccountStates } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { Text, WUnread } from '@/libs/ui';
import { BankItem } from './BankItem';
import { BankSection } from './BankSection';
import { Hotline } from './Hotline';

/** The broker pays to the account that was named to it, also after the customer has another one here. */
export const BrokerBank = () => {
  const { t } = useTranslation();
  const isOff = useAppSelector(({ stock }) => stock.disabledStockFeatures.disableACBS);
  const { broker, unread, retry } = useAccountStates(['broker']);
  const hasAccount = isAccountOpen(broker) && !isOff;
  const { accountInfo, state, getWSAccountInfo } = useWSAccountInfo();
  const read = useCallback(() => {
    if (hasAccount) void getWSAccountInfo();
  }, [hasAccount, getWSAccountInfo]);
  useVisits(read);
  const { bank_account_bank_name: bankName, bank_account_number: accountNumber } = accountInfo ?? {};
  const isAccountUnread = broker === 'unknown' && unread === 'failed';
  const isUnread = isAccountUnread || (hasAccount && !accountNumber && state === 'failed');
  if (!isUnread && !(hasAccount && accountNumber)) return null;
  return (
    <BankSection
      title={t('update_bank.acbs_bank_title')}
      description={t('update_bank.acbs_bank_description')}
    >
      {isUnread ? (
        <WUnread
          what={t('common.data')}
          onRetry={isAccountUnread ? () => void retry() : read}
          testIDScreen="UpdateBankDoneScreen"
        />
      ) : (
        <BankItem bankName={bankName} accountNumber={accountNumber} />
      )}
      <Text>{t('update_bank.update_acbs_bank_info')}</Text>
      <Hotline number={Config.ACBS_SUPPORT_HOTLINE} />
    </BankSection>
  );
};
