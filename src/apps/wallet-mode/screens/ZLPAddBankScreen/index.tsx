import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import { useState } from 'react';
import { useFocusedRead } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  BankName,
  BankSheet,
  Box,
  FormScreen,
  Text,
  useChoiceSheet,
  WBottomSheetSelector,
  WListState,
  WSubmitButton,
  WTextInput,
  WWarningBox,
} from '@/libs/ui';
import { useGet } from '../../api/calls';
import type { WalletBank } from '../../api/records';
import { BankLogo } from '../../components/BankAccountItem';
import { Notice } from '../../components/Notice';
import { useOutcome } from './useOutcome';

const ID = 'zlp_add_bank_screen';

const toListed = ({ bankCode, bankName, bankUrl }: WalletBank) => ({
  bank_name: bankCode,
  full_name: bankName,
  logo: bankUrl,
});

type ListedBank = ReturnType<typeof toListed>;

const useBanks = () => {
  const { fetchData } = useGet<{ banks?: WalletBank[] }>('/banks');
  const { data, state, retry } = useFocusedRead(async () => (await fetchData())?.banks?.map(toListed));
  return { banks: data ?? [], state, retry };
};

const Holder = () => {
  const { t } = useTranslation();
  const fullName = useAppSelector(({ zlp }) => zlp.fullName);
  return (
    <Box>
      <Text marginBottom={8}>{t('zlp_app.add_bank.account_holder')}</Text>
      <Box
        minHeight={48}
        justifyContent="center"
        paddingHorizontal={16}
        borderRadius={8}
        backgroundColor={themeColors.surfacePrimary}
      >
        <Text bold>{fullName || '--'}</Text>
      </Box>
    </Box>
  );
};

/** Names a bank account of the customer's own; a code confirms it. */
export const ZLPAddBankScreen = () => {
  const { t } = useTranslation();
  const { fromScreen } = useRouteParams('ZLPAddBankScreen');
  const { banks, state, retry } = useBanks();
  const [bank, setBank] = useState<ListedBank>();
  const [accountNumber, setAccountNumber] = useState('');
  const sheet = useChoiceSheet(setBank);
  const outcome = useOutcome(accountNumber);

  const chooseBank = () => {
    if (state === 'failed') void retry();
    sheet.open();
  };
  const add = () => {
    outcome.close();
    if (bank) navigate('ZLPUpdateBankOTPScreen', { accountNumber, bankCode: bank.bank_name, fromScreen });
  };

  return (
    <>
      <FormScreen
        title={t('zlp_app.add_bank.title')}
        testIDScreen={ID}
        footer={
          <WSubmitButton
            label={t('zlp_app.add_bank.add_button')}
            accessibilityLabel="add_bank"
            testIDScreen={ID}
            disabled={!bank || !accountNumber}
            onPress={add}
          />
        }
      >
        <Box marginTop={16} gap={16}>
          <WWarningBox
            icon={<InfoIcon size={20} color={themeColors.primary100} />}
            backgroundColor={themeColors.primary5}
            text={t('zlp_app.add_bank.note')}
          />
          <Holder />
          <WBottomSheetSelector
            label={t('zlp_app.add_bank.bank_name')}
            placeholder={t('zlp_app.add_bank.bank_name_placeholder')}
            selectedItem={
              bank && (
                <Box flex={1} flexDirection="row" alignItems="center" gap={12}>
                  <BankLogo url={bank.logo} />
                  <BankName bank={bank} />
                </Box>
              )
            }
            selectorStyle={{ minHeight: 60 }}
            accessibilityLabel="choose_bank"
            testIDScreen={ID}
            onPress={chooseBank}
          />
          <WTextInput
            label={t('zlp_app.add_bank.bank_account_number')}
            placeholder={t('zlp_app.add_bank.bank_account_number_placeholder')}
            value={accountNumber}
            onChangeText={setAccountNumber}
            bold
            keyboardType="numbers-and-punctuation"
            autoComplete="off"
            accessibilityLabel="account_number"
            testIDScreen={ID}
          />
        </Box>
      </FormScreen>
      <BankSheet
        {...sheet.picker}
        banks={banks}
        title={t('zlp_app.add_bank.bank_name_placeholder')}
        searchHint={t('zlp_app.add_bank.search')}
        caption={t('zlp_app.add_bank.quick_bank_content')}
        emptyMessage={t('zlp_app.add_bank.no_bank')}
        unread={
          state === 'read' ? undefined : (
            <WListState state={state} what={t('zlp_app.add_bank.what')} onRetry={retry} testIDScreen={ID} />
          )
        }
        height="95%"
      />
      <Notice
        visible={outcome.isVisible}
        onClose={outcome.close}
        title={outcome.title}
        description={outcome.description}
        button="zlp_app.add_bank.check_again"
      />
    </>
  );
};
