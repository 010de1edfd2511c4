import { BankIcon } from 'phosphor-react-native/src/icons/Bank';
import { useUserBankInfo } from '@/core/session';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, Text, WInfoBox } from '@/libs/ui';

/** The customer's own bank account: money from a contract goes there. */
export const SavingsUserBankInfo = ({ selected = false }: { selected?: boolean }) => {
  const { t } = useTranslation();
  const bank = useUserBankInfo();
  if (!bank) return null;
  const { bank_name, account_number, account_owner } = bank;
  return (
    <WInfoBox
      flexDirection="row"
      alignItems="center"
      gap={12}
      paddingVertical={12}
      borderWidth={selected ? 1 : 0}
      borderColor={themeColors.primary100}
    >
      <Center width={40} height={40} borderRadius={20} backgroundColor={themeColors.primary100}>
        <BankIcon size={20} color={themeColors.iconInButton} />
      </Center>
      <Box flex={1}>
        <Text bold>{t('common.bank_account')}</Text>
        <Text color={themeColors.text70}>
          {[bank_name, account_number, account_owner].filter(Boolean).join(' - ').toUpperCase()}
        </Text>
      </Box>
    </WInfoBox>
  );
};
