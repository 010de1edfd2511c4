import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text, type TextProps } from '../../atoms/Text';
import { PAYMENT_METHODS } from '../../constants/savings';

import { BankIcon } from '../../icons/BankIcon';
import { PiggyBankIcon } from '../../icons/PiggyBankIcon';
import { MethodCard } from './MethodCard';
import { usePaymentMethod, type PaymentMethodRules } from './usePaymentMethod';

export interface WPaymentMethodSelectionProps extends Partial<PaymentMethodRules>, BoxProps {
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
}

const Balance = ({ balance, isShort }: { balance?: number; isShort: boolean }) => {
  const { t } = useTranslation();
  return (
    <>
      {`${t(PAYMENT_METHODS.flexible_savings.description)} `}
      <Text bold color={isShort ? themeColors.text100 : themeColors.primary100}>
        {inDong(balance)}
      </Text>
      {isShort && balance !== undefined ? ` (${t('payment_method_selection.not_enough_balance')})` : null}
    </>
  );
};

/** How money moves: by the flexible-savings balance, which it reads itself, or by the bank. */
export const WPaymentMethodSelection = ({
  hasFlexibleMethod = true,
  hasBankTransferMethod = true,
  disabledFlexibleMethod = false,
  disabledBankTransferMethod = false,
  paymentAmount = 0,
  onChangeMethod,
  selectedMethod,
  label = 'payment_method_selection.choose_method',
  labelProps,
  flexibleSavingLabel,
  bankLabel,
  flexibleSavingBadge,
  bankBadge,
  isWithdraw = false,
  testIDScreen = '',
  ...box
}: WPaymentMethodSelectionProps) => {
  const { t, tx } = useTranslation();
  const { method, balance, isShort, choose } = usePaymentMethod({
    hasFlexibleMethod,
    disabledFlexibleMethod,
    paymentAmount,
    selectedMethod,
    onChangeMethod,
  });
  const flexible = PAYMENT_METHODS.flexible_savings;
  const bank = isWithdraw ? PAYMENT_METHODS.bank_withdraw : PAYMENT_METHODS.bank_transfer;

  return (
    <Box
      testID={`${testIDScreen}.payment_method_selection_wrapper.box`}
      alignSelf="stretch"
      backgroundColor={themeColors.wPaymentMethodSelectionBackground}
      {...box}
    >
      <Text
        bold
        textTransform="uppercase"
        testID={`${testIDScreen}.payment_method_selection_title.text`}
        {...labelProps}
      >
        {tx(label)}
      </Text>
      {hasFlexibleMethod ? (
        <MethodCard
          id="payment_method_selection_saving_balance"
          icon={<PiggyBankIcon />}
          name={t(flexible.name)}
          badge={flexibleSavingBadge}
          description={flexibleSavingLabel ?? <Balance balance={balance} isShort={isShort} />}
          isSelected={method === 'flexible_savings' && !isShort}
          disabled={isShort}
          onPress={() => choose(flexible.type)}
        />
      ) : null}
      {hasBankTransferMethod ? (
        <MethodCard
          id="payment_method_selection_bank_transfer"
          icon={<BankIcon />}
          name={t(bank.name)}
          badge={bankBadge}
          description={bankLabel ?? t(bank.description)}
          isSelected={method === 'bank_transfer' && !disabledBankTransferMethod}
          disabled={disabledBankTransferMethod}
          onPress={() => choose(bank.type)}
          accessibilityLabel="payment-method-bank-transfer"
        />
      ) : null}
    </Box>
  );
};
