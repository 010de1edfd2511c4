import { useCallback, useEffect } from 'react';
import { Config } from '@/core/config';
import { WSAccountStatus } from '@/core/constants/stock';
import { useVisits } from '@/core/hooks';
import { useWSAccountInfo } from '@/core/portfolio';
import { useAppSelector } from '@/core/state';
import { knowAccounts } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { Text, WUnread } from '@/libs/ui';
import { BankItem } from './BankItem';
import { BankSection } from './BankSection';
import { Hotline } from './Hotline';

/** The broker pays to the account that was named to it, also after the customer has another one here. */
export const BrokerBank = () => {
  const { t } = useTranslation();
  const hasAccount = useAppSelector(
    ({ stock }) =>
      stock.wsAccount.status === WSAccountStatus.APPROVED && !stock.disabledStockFeatures.disableACBS,
  );
  const { accountInfo, state, getWSAccountInfo } = useWSAccountInfo();
  useEffect(() => void knowAccounts(), []);
  const read = useCallback(() => {
    if (hasAccount) void getWSAccountInfo();
  }, [hasAccount, getWSAccountInfo]);
  useVisits(read);
  const { bank_account_bank_name: bankName, bank_account_number: accountNumber } = accountInfo ?? {};
  if (!hasAccount || (!accountNumber && state !== 'failed')) return null;
  return (
    <BankSection
      title={t('update_bank.acbs_bank_title')}
      description={t('update_bank.acbs_bank_description')}
    >
      {accountNumber ? (
        <BankItem bankName={bankName} accountNumber={accountNumber} />
      ) : (
        <WUnread what={t('common.data')} onRetry={read} testIDScreen="UpdateBankDoneScreen" />
      )}
      <Text>{t('update_bank.update_acbs_bank_info')}</Text>
      <Hotline number={Config.ACBS_SUPPORT_HOTLINE} />
    </BankSection>
  );
};
