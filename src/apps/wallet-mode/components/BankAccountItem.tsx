import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { CircleIcon } from 'phosphor-react-native/src/icons/Circle';
import type { ZLPBankAccount } from '@/core/state/slices/zlp';
import { themeColors } from '@/core/theme';
import { Box, Center, Image, Text, TouchArea, type TouchAreaProps } from '@/libs/ui';

interface BankAccountItemProps extends Pick<TouchAreaProps, 'testID' | 'onPress'> {
  account: ZLPBankAccount;
  /** Where one of several is chosen. */
  isChosen?: boolean;
}

export const BankLogo = ({ url }: { url: string }) => (
  <Center width={40} height={40} borderRadius={20} backgroundColor={themeColors.white}>
    <Image source={{ uri: url }} width={28} height={28} resizeMode="contain" useFastImage />
  </Center>
);

/** One of the customer's own bank accounts. */
export const BankAccountItem = ({ account, isChosen, onPress, testID }: BankAccountItemProps) => {
  const { bankCode, accountNumber, bankUrl } = account;
  const Mark = isChosen ? CheckCircleIcon : CircleIcon;
  return (
    <TouchArea
      isChosen={isChosen}
      label="select_bank_account"
      tapId="select_bank_account"
      disabled={!onPress}
      testID={testID}
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={12}
      borderRadius={12}
      borderWidth={1}
      borderColor={isChosen ? themeColors.primary100 : themeColors.transparent}
      backgroundColor={themeColors.surfacePrimary}
      onPress={onPress}
    >
      <BankLogo url={bankUrl} />
      <Box flex={1}>
        <Text bold>{bankCode}</Text>
        <Text size={12} lineHeight={18} color={themeColors.text60}>
          {accountNumber}
        </Text>
      </Box>
      {isChosen === undefined ? null : (
        <Mark
          size={24}
          weight={isChosen ? 'fill' : 'regular'}
          color={isChosen ? themeColors.primary100 : themeColors.text40}
        />
      )}
    </TouchArea>
  );
};
