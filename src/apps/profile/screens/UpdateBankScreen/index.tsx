import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  BankName,
  Box,
  FormPage,
  Image,
  NavigationBar,
  Text,
  WBottomSheetSelector,
  WCityPicker,
  WSubmitButton,
  WTextInput,
  useChoiceSheet,
  userBankLogo,
  type Bank,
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
  const banks = useChoiceSheet(form.setBank);
  const cities = useChoiceSheet(form.setCity);

  return (
    <>
      <FormPage
        contentContainerStyle={{ gap: 16 }}
        bar={useAsTemplate ? null : <NavigationBar title={t('update_bank.title')} testIDScreen={ID} />}
        footer={
          <WSubmitButton
            label={t('update_bank.submit')}
            accessibilityLabel="update_bank"
            disabled={!form.isComplete}
            loading={isSending}
            onPress={() => handleUpdateBankInfo(false)}
            testIDScreen={ID}
          />
        }
      >
        {useAsTemplate ? null : <Text color={themeColors.text70}>{t('update_bank.instruction')}</Text>}
        <WBottomSheetSelector
          label={t('update_bank.bank')}
          placeholder={t('update_bank.choose_bank')}
          selectedItem={form.bank ? <ChosenBank bank={form.bank} /> : undefined}
          selectorStyle={{ minHeight: 60 }}
          accessibilityLabel="choose-bank"
          testIDScreen={ID}
          onPress={banks.open}
        />
        <WTextInput
          label={t('update_bank.account_number')}
          placeholder={t('update_bank.account_number_placeholder')}
          value={form.number}
          onChangeText={form.setNumber}
          keyboardType="numbers-and-punctuation"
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
          onPress={cities.open}
        />
        <WTextInput
          label={t('update_bank.branch')}
          placeholder={t('update_bank.branch_placeholder')}
          value={form.branch}
          onChangeText={form.setBranch}
          accessibilityLabel="bank_branch"
          testIDScreen={ID}
        />
      </FormPage>
      <BankPicker {...banks.picker} />
      <WCityPicker {...cities.picker} testIDScreen={ID} />
      <UpdateBankWarnModal
        isVisible={warning.isVisible}
        closeModal={warning.onHide}
        handleDoneUpdate={() => void handleUpdateBankInfo(true)}
        isSending={isSending}
        {...refusal}
      />
    </>
  );
};
