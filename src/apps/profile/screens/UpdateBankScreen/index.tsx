import { useRef } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  BankName,
  Box,
  Image,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WBottomSheetSelector,
  WCityPicker,
  WSubmitButton,
  WTextInput,
  userBankLogo,
  type Bank,
  type BottomSheetRef,
} from '@/libs/ui';
import { BankPicker } from '../../components/BankPicker';
import { UpdateBankWarnModal } from './UpdateBankWarnModal';
import { useBankForm } from './useBankForm';
import { useBankUpdate } from './useBankUpdate';

const ID = 'update_bank_screen';

const ChosenBank = ({ bank }: { bank: Bank }) => (
  <Box flex={1} flexDirection="row" alignItems="center" gap={12}>
    <Image source={{ uri: userBankLogo(bank.bank_name) }} width={32} height={32} resizeMode="contain" />
    <BankName bank={bank} />
  </Box>
);

/** Records the bank account to which withdrawals are paid. */
export const UpdateBankScreen = () => {
  const { t } = useTranslation();
  const { useAsTemplate } = useRouteParams('UpdateBankScreen');
  const form = useBankForm();
  const { handleUpdateBankInfo, isSending, refusal, warning } = useBankUpdate(form);
  const banks = useRef<BottomSheetRef>(null);
  const cities = useRef<BottomSheetRef>(null);

  return (
    <KeyboardAvoidingView
      behavior="padding"
      style={{ flex: 1, backgroundColor: useAsTemplate ? undefined : themeColors.background700 }}
    >
      {useAsTemplate ? null : <NavigationBar title={t('update_bank.title')} testIDScreen={ID} />}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 16 }}
      >
        {useAsTemplate ? null : <Text color={themeColors.text70}>{t('update_bank.instruction')}</Text>}
        <WBottomSheetSelector
          label={t('update_bank.bank')}
          placeholder={t('update_bank.choose_bank')}
          selectedItem={form.bank ? <ChosenBank bank={form.bank} /> : undefined}
          selectorStyle={{ minHeight: 60 }}
          accessibilityLabel="choose-bank"
          testIDScreen={ID}
          onPress={() => banks.current?.present()}
        />
        <WTextInput
          label={t('update_bank.account_number')}
          placeholder={t('update_bank.account_number_placeholder')}
          value={form.number}
          onChangeText={form.setNumber}
          keyboardType="number-pad"
          accessibilityLabel="account_number"
          testIDScreen={ID}
        />
        <WTextInput
          label={t('update_bank.account_owner')}
          placeholder={t('update_bank.account_owner_placeholder')}
          value={form.owner}
          onChangeText={form.setOwner}
          autoCapitalize="characters"
          accessibilityLabel="account_owner"
          testIDScreen={ID}
        />
        <WBottomSheetSelector
          label={t('update_bank.city')}
          placeholder={t('update_bank.choose_city')}
          selectedItem={form.city ? <Text bold>{form.city.name}</Text> : undefined}
          accessibilityLabel="choose-city"
          testIDScreen={ID}
          onPress={() => cities.current?.present()}
        />
        <WTextInput
          label={t('update_bank.branch')}
          placeholder={t('update_bank.branch_placeholder')}
          value={form.branch}
          onChangeText={form.setBranch}
          accessibilityLabel="bank_branch"
          testIDScreen={ID}
        />
      </ScrollView>
      <WSubmitButton
        label={t('update_bank.submit')}
        accessibilityLabel="update_bank"
        disabled={!form.isComplete}
        loading={isSending}
        onPress={() => handleUpdateBankInfo(false)}
        testIDScreen={ID}
      />
      <BankPicker
        ref={banks}
        onSelect={(bank) => {
          form.setBank(bank);
          banks.current?.close();
        }}
      />
      <WCityPicker
        ref={cities}
        testIDScreen={ID}
        onSelect={(city) => {
          form.setCity(city);
          cities.current?.close();
        }}
      />
      <UpdateBankWarnModal
        isVisible={warning.isVisible}
        closeModal={warning.onHide}
        handleDoneUpdate={() => void handleUpdateBankInfo(true)}
        isSending={isSending}
        {...refusal}
      />
    </KeyboardAvoidingView>
  );
};
