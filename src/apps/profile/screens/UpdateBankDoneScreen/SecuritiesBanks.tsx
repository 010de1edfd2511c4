import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { useCheckRodizoAccessible } from '@/core/hooks';
import {
  checkRodizoWithdrawalWhitelist,
  useRodizoBankAccounts,
  useRodizoLoginRequest,
  useRodizoRequestBank,
} from '@/core/securities';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { setStartRodizoOpenAccountFrom } from '@/core/state/slices/stock';
import { isAccountLinked, useAccountStates, useStockAccountStatus } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { WButton, WUnread } from '@/libs/ui';
import { BankItem } from './BankItem';
import { BankSection } from './BankSection';

const SCREEN = 'UpdateBankDoneScreen';

const useSecuritiesBanks = () => {
  const dispatch = useAppDispatch();
  const { rodizoAccount, isEnabledRodizoWithdrawal } = useAppSelector(({ stock }) => stock);
  const { partner, unread, retry } = useAccountStates(['partner']);
  const isAccessible = useCheckRodizoAccessible();
  const { fetchRodizo } = useStockAccountStatus();
  const { getRodizoBeneficiaryBankAccounts, bankAccounts, isUnread } = useRodizoBankAccounts();
  const { requestUrl, loading } = useRodizoRequestBank();
  const { openRodizoLoginWebView } = useRodizoLoginRequest();

  useFocusEffect(
    useCallback(() => {
      void checkRodizoWithdrawalWhitelist();
      void fetchRodizo();
      void getRodizoBeneficiaryBankAccounts();
    }, [fetchRodizo, getRodizoBeneficiaryBankAccounts]),
  );

  const mustLogIn = partner === 'loggedOut';
  const isAccountUnread = partner === 'unknown' && unread === 'failed';
  const readBanks = isUnread ? () => void getRodizoBeneficiaryBankAccounts() : undefined;
  const onEditRodizoBank = () => {
    if (!mustLogIn) return requestUrl();
    dispatch(setStartRodizoOpenAccountFrom(SCREEN));
    return openRodizoLoginWebView({ from: SCREEN, custodyCode: rodizoAccount?.custody_code ?? '' });
  };
  return {
    isShown: (isAccountLinked(partner) || isAccountUnread) && isAccessible && !!isEnabledRodizoWithdrawal,
    isAccountUnread,
    bankAccounts,
    retry: isAccountUnread ? () => void retry() : readBanks,
    mustLogIn,
    onEditRodizoBank,
    loading,
  };
};

/** The partner securities firm keeps its customers' accounts on a page of its own. */
export const SecuritiesBanks = () => {
  const { t } = useTranslation();
  const { isShown, isAccountUnread, bankAccounts, retry, mustLogIn, onEditRodizoBank, loading } =
    useSecuritiesBanks();
  const { data: config } = useSubscriberDocument<{ rodizo_s3_domain: string }>(
    DocumentPath.configs_stock_rodizo,
  );
  if (!isShown) return null;
  const edit = t(
    bankAccounts.length > 0 ? 'update_bank.rodizo_add_delete_bank' : 'update_bank.rodizo_add_bank',
  );
  return (
    <BankSection
      title={t('update_bank.rodizo_bank_title')}
      description={t(
        mustLogIn ? 'update_bank.rodizo_relogin_content' : 'update_bank.rodizo_bank_description',
      )}
    >
      {bankAccounts.map(({ bank_id, bank_name, bank_account }) => (
        <BankItem
          key={bank_account}
          logo={`${config.rodizo_s3_domain ?? ''}/files/bank/${bank_id}.png`}
          bankName={bank_name}
          accountNumber={bank_account}
        />
      ))}
      {retry && !mustLogIn ? <WUnread what={t('common.data')} onRetry={retry} testIDScreen={SCREEN} /> : null}
      {isAccountUnread ? null : (
        <WButton
          minHeight={46}
          variation={mustLogIn ? 'primary' : 'secondary'}
          label={mustLogIn ? t('update_bank.rodizo_relogin') : edit}
          accessibilityLabel="edit_rodizo_bank"
          loading={loading}
          onPress={onEditRodizoBank}
        />
      )}
    </BankSection>
  );
};
