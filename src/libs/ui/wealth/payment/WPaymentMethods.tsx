import type { ReactNode } from 'react';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text, type TextProps } from '../../atoms/Text';
import { PAYMENT_METHODS } from '../../constants/savings';
import { BankIcon } from '../../icons/BankIcon';
import { PiggyBankIcon } from '../../icons/PiggyBankIcon';
import { GroupTitle } from '../info/GroupTitle';
import { WUnread } from '../info/WUnread';
import { MethodCard } from './MethodCard';
import type { PaymentMethod } from './usePaymentMethod';

/** What the customer reads of the ways to pay. */
export interface PaymentWords {
  savings: TextKey;
  /** Before the balance. */
  balance: TextKey;
  /** Behind a balance that is too small. */
  short: TextKey;
  bank: TextKey;
  bankDescription: TextKey;
}

export interface WPaymentMethodsProps extends BoxProps {
  /** A purchase may have words of its own. */
  words?: PaymentWords;
  hasFlexibleMethod?: boolean;
  hasBankTransferMethod?: boolean;
  disabledBankTransferMethod?: boolean;
  /** A text's key, or a text. */
  label?: string;
  labelProps?: Partial<TextProps>;
  flexibleSavingLabel?: string;
  bankLabel?: string;
  flexibleSavingBadge?: string;
  bankBadge?: string;
  /** The money goes out to the bank. */
  isWithdraw?: boolean;
  testIDScreen?: string;
  /** The selected one, if any. */
  method?: PaymentMethod;
  /** Of the flexible savings; nothing until it is known. */
  balance?: number;
  /** Reads the balance again, when it could not be read. */
  onRetry?: () => void;
  /** The flexible savings can't pay. */
  isShort: boolean;
  choose: (method: PaymentMethod) => void;
  /** While the order is sent, it stays as it was confirmed. */
  isFixed?: boolean;
}

const Balance = ({
  balance,
  isShort,
  words,
}: Pick<WPaymentMethodsProps, 'balance' | 'isShort' | 'words'>): ReactNode => {
  const { t } = useTranslation();
  const short = words ? t(words.short) : `(${t('payment_method_selection.not_enough_balance')})`;
  return (
    <>
      {`${t(words?.balance ?? PAYMENT_METHODS.flexible_savings.description)} `}
      <Text bold color={isShort ? themeColors.text100 : themeColors.primary100}>
        {inDong(balance)}
      </Text>
      {isShort && balance !== undefined ? ` ${short}` : null}
    </>
  );
};

/** The ways in which money can move, for a screen that keeps the choice itself. */
export const WPaymentMethods = ({
  hasFlexibleMethod = true,
  hasBankTransferMethod = true,
  disabledBankTransferMethod = false,
  label = 'payment_method_selection.choose_method',
  labelProps,
  flexibleSavingLabel,
  bankLabel,
  flexibleSavingBadge,
  bankBadge,
  isWithdraw = false,
  testIDScreen = '',
  method,
  balance,
  onRetry,
  isShort,
  choose,
  isFixed = false,
  words,
  ...box
}: WPaymentMethodsProps) => {
  const { t, tx } = useTranslation();
  const press = (pressed: PaymentMethod) => isFixed || choose(pressed);
  const flexible = PAYMENT_METHODS.flexible_savings;
  const bank = isWithdraw ? PAYMENT_METHODS.bank_withdraw : PAYMENT_METHODS.bank_transfer;

  return (
    <Box
      testID={`${testIDScreen}.payment_method_selection_wrapper.box`}
      alignSelf="stretch"
      backgroundColor={themeColors.wPaymentMethodSelectionBackground}
      {...box}
    >
      <GroupTitle testID={`${testIDScreen}.payment_method_selection_title.text`} {...labelProps}>
        {tx(label)}
      </GroupTitle>
      {hasFlexibleMethod ? (
        <MethodCard
          id="payment_method_selection_saving_balance"
          icon={<PiggyBankIcon />}
          name={t(words?.savings ?? flexible.name)}
          badge={flexibleSavingBadge}
          description={flexibleSavingLabel ?? <Balance balance={balance} isShort={isShort} words={words} />}
          isSelected={method === 'flexible_savings'}
          disabled={isShort}
          onPress={() => press(flexible.type)}
        />
      ) : null}
      {hasFlexibleMethod && !flexibleSavingLabel && onRetry ? (
        <WUnread what={t('common.balance')} onRetry={onRetry} marginTop={8} testIDScreen={testIDScreen} />
      ) : null}
      {hasBankTransferMethod ? (
        <MethodCard
          id="payment_method_selection_bank_transfer"
          icon={<BankIcon />}
          name={t(words?.bank ?? bank.name)}
          badge={bankBadge}
          description={bankLabel ?? t(words?.bankDescription ?? bank.description)}
          isSelected={method === 'bank_transfer' && !disabledBankTransferMethod}
          disabled={disabledBankTransferMethod}
          onPress={() => press(bank.type)}
          accessibilityLabel="payment-method-bank-transfer"
        />
      ) : null}
    </Box>
  );
};
