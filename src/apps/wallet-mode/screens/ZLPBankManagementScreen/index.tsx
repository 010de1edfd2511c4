import { useFocusedRead } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Button,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WListState,
} from '@/libs/ui';
import { BankAccountItem } from '../../components/BankAccountItem';
import { useWalletUser } from '../../logic/useWalletUser';

const ID = 'zlp_bank_management_screen';

/** The bank accounts to which withdrawals are paid. */
export const ZLPBankManagementScreen = () => {
  const { t } = useTranslation();
  const { getUser } = useWalletUser();
  const { state, retry } = useFocusedRead(getUser);
  const banks = useAppSelector(({ zlp }) => zlp.banks);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('zlp_app.management_banks.title')} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 12 }}>
        <Box marginBottom={4}>
          <Text bold size={18} lineHeight={26}>
            {t('zlp_app.management_banks.subtitle')}
          </Text>
          <Text color={themeColors.text70}>{t('zlp_app.management_banks.description')}</Text>
        </Box>
        {banks.map((account) => (
          <BankAccountItem key={account.accountNumber} account={account} />
        ))}
        {banks.length ? null : (
          <WListState
            state={state}
            what={t('zlp_app.management_banks.what')}
            emptyMessage={t('zlp_app.management_banks.empty_bank_list_description')}
            onRetry={retry}
            testIDScreen={ID}
          />
        )}
        <Button
          marginTop={8}
          variation="secondary"
          label={t('zlp_app.management_banks.add_bank')}
          accessibilityLabel="add_bank"
          testIDScreen={ID}
          onPress={() => navigate('ZLPAddBankScreen')}
        />
      </ScrollView>
    </Box>
  );
};
