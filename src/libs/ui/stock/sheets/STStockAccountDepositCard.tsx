/*
 * Draws one pressable row for a stock account and hands the whole option back to the caller on a
 * press. The texts and the icon come from the caller where given, otherwise from the account: its
 * name, a logo picked by its type and a translated line with the name in it. The row keeps no
 * state, so the choice itself lives with the parent.
 */
import type { ReactNode } from 'react';
import { RodizoLogo } from '@/assets/icons/RodizoLogo';
import { SquareMaveloLogo } from '@/assets/images/SquareMaveloLogo';
import { StockAccount, type RodizoSubAccountType } from '@/core/constants/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { TouchArea } from '../../atoms/TouchArea';
import { Center } from '../../molecules/Center';
import { STText } from '../STText';

/** A stock account that can be chosen. */
export interface STAccountOption {
  /** Of a sub-account at the partner its number. */
  id: string;
  name: string;
  type: StockAccount;
  /**
   * Goes into the accessibility label when set; without it the label falls back to `type`.
   */
  accountType?: RodizoSubAccountType;
  /**
   * The card doesn't show it, but it travels along to `onPress`. Undefined means not known, while
   * 0 is a real balance.
   */
  buyPower?: number;
}

export interface STStockAccountDepositCardProps {
  account: STAccountOption;
  /**
   * Null counts as not given, so it brings the account's logo rather than an empty space.
   */
  icon?: ReactNode;
  title?: string;
  description?: string;
  onPress: (account: STAccountOption) => void;
}

/** One account of a choice. */
export const STStockAccountDepositCard = (props: STStockAccountDepositCardProps) => {
  const { account, icon, title, description, onPress } = props;
  const { t } = useTranslation();
  // Whatever isn't RODIZO gets the other logo, so a further type of account needs its own case
  // here.
  const Logo = account.type === StockAccount.RODIZO ? RodizoLogo : SquareMaveloLogo;
  return (
    <TouchArea
      // Its number takes transfers, so events have no place for it.
      accessibilityLabel={`deposit-account-${account.accountType ?? account.type}`}
      flexDirection="row"
      alignItems="center"
      gap={12}
      minHeight={80}
      padding={12}
      marginBottom={12}
      borderRadius={8}
      backgroundColor={themeColors.bottomSheetCard}
      onPress={() => onPress(account)}
    >
      {icon ?? (
        <Center width={42} height={42} borderRadius={21} overflow="hidden">
          <Logo width={36} height={36} />
        </Center>
      )}
      <Box flex={1}>
        <STText semiBold>{title ?? account.name}</STText>
        <STText size={12} lineHeight={16} color={themeColors.text70}>
          {description ?? t('stock.main_portfolio.stock_account', { name: account.name })}
        </STText>
      </Box>
    </TouchArea>
  );
};
