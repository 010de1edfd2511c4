import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber, inDong } from '@/core/utils';
import {
  Box,
  GroupTitle,
  HStack,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  WFacts,
  WLink,
  WListState,
  WSubmitButton,
  WWarningBox,
} from '@/libs/ui';
import { BankAccountItem } from '../../components/BankAccountItem';
import { useWithdrawal } from './useWithdrawal';

const ID = 'zlp_withdrawal_confirm_screen';

type Withdrawal = ReturnType<typeof useWithdrawal>;

const Summary = ({ account, amount, fee }: Withdrawal) => {
  const { t } = useTranslation();
  const rate = account?.product?.displayInterestRate;
  const source = t('zlp_withdrawal_confirm.info.package_title', {
    name: account?.scheme?.name,
    interest_rate: formatNumber((rate ?? 0) * 100),
  });
  return (
    <WFacts
      facts={[
        [t('zlp_withdrawal_confirm.info.source'), rate ? source : '--'],
        [t('zlp_withdrawal_confirm.info.amount'), inDong(amount)],
        [t('zlp_withdrawal_confirm.info.fee'), inDong(fee)],
        [t('zlp_withdrawal_confirm.info.total'), inDong(amount)],
      ]}
    />
  );
};

const ZLPBankAccountList = ({ banks, bank, chooseBank, banksState, readBanks }: Withdrawal) => {
  const { t } = useTranslation();
  return (
    <Box marginTop={24} gap={12}>
      <HStack>
        <GroupTitle>{t('zlp_withdrawal_confirm.bank_accounts.title')}</GroupTitle>
        <WLink
          label={t('zlp_withdrawal_confirm.bank_accounts.add_more')}
          testID={`${ID}.add_bank.touch_area`}
          tapId="add-bank"
          onPress={() => navigate('ZLPAddBankScreen', { fromScreen: 'ZLPWithdrawalConfirmScreen' })}
        />
      </HStack>
      {banks.map((account, index) => (
        <BankAccountItem
          key={account.accountNumber}
          account={account}
          isChosen={account === bank}
          testID={`${ID}.bank_${index + 1}.touch_area`}
          onPress={() => chooseBank(account.accountNumber)}
        />
      ))}
      {banks.length ? null : (
        <WListState
          state={banksState}
          what={t('zlp_app.management_banks.what')}
          emptyMessage={t('zlp_app.management_banks.empty_bank_list_description')}
          onRetry={readBanks}
          testIDScreen={ID}
        />
      )}
    </Box>
  );
};

/** The withdrawal at a glance, and the account that receives it. */
export const ZLPWithdrawalConfirmScreen = () => {
  const { t } = useTranslation();
  const withdrawal = useWithdrawal();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('zlp_withdrawal_confirm.title')} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        <Summary {...withdrawal} />
        <ZLPBankAccountList {...withdrawal} />
        <WWarningBox
          marginTop={24}
          icon={<InfoIcon size={20} color={themeColors.primary100} />}
          backgroundColor={themeColors.primary5}
          title={t('zlp_withdrawal_confirm.note.title')}
          text={t('zlp_withdrawal_confirm.note.content')}
        />
      </ScrollView>
      <WSubmitButton
        separateLine
        label={t('zlp_withdrawal_confirm.continue')}
        accessibilityLabel="continue"
        testIDScreen={ID}
        disabled={!withdrawal.canConfirm}
        onPress={withdrawal.confirm}
      />
    </Box>
  );
};
