import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, Center, Image, Text, userBankLogo } from '@/libs/ui';

interface BankItemProps {
  /** Its address; the bank's own unless given. */
  logo?: string;
  bankName?: string | null;
  accountNumber?: string | null;
  /** What can be done with the account. */
  children?: ReactNode;
}

/** A bank account that somebody pays to. */
export const BankItem = ({ logo, bankName, accountNumber, children }: BankItemProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap={12}
    padding={16}
    borderRadius={16}
    borderWidth={1}
    borderColor={themeColors.inputBorder}
    backgroundColor={themeColors.inputBackground}
  >
    <Center
      width={44}
      height={44}
      borderRadius={12}
      borderWidth={1}
      borderColor={themeColors.inputBorder}
      // Logos from elsewhere are drawn for white paper.
      backgroundColor={logo ? themeColors.white : undefined}
    >
      <Image
        source={{ uri: logo ?? userBankLogo(bankName ?? '') }}
        width={32}
        height={32}
        resizeMode="contain"
      />
    </Center>
    <Box flex={1}>
      <Text bold numberOfLines={1} adjustsFontSizeToFit>
        {bankName}
      </Text>
      <Text size={12} lineHeight={18} numberOfLines={1} adjustsFontSizeToFit color={themeColors.text60}>
        {accountNumber}
      </Text>
    </Box>
    {children}
  </Box>
);
