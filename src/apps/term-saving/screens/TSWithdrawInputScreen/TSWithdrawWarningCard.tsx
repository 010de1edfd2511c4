import { WarningCircleIcon } from 'phosphor-react-native/src/icons/WarningCircle';
import { useInterestRateString } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, HStack, Text, type BoxProps } from '@/libs/ui';
import { calculateEarlyLostMoney, type EarlyWithdrawal } from '../../logic/interest';

interface TSWithdrawWarningCardProps extends EarlyWithdrawal, BoxProps {
  invalidInput?: boolean;
  testIDScreen?: string;
}

interface RowProps {
  label: string;
  value: string;
  isResult?: boolean;
  testID: string;
}

const Row = ({ label, value, isResult, testID }: RowProps) => (
  <HStack marginTop={8}>
    <Text flex={1} marginRight={12} color={themeColors.text80}>
      {label}
    </Text>
    <Text
      bold
      size={isResult ? 18 : 14}
      lineHeight={isResult ? 26 : 20}
      color={isResult ? themeColors.warning100 : themeColors.text100}
      testID={testID}
    >
      {value}
    </Text>
  </HStack>
);

const inTwoDecimals = (rate: number) => (rate * 100).toFixed(2);

/** What a withdrawal before the end of the term costs. */
export const TSWithdrawWarningCard = ({
  amount = 0,
  currentRate = 0,
  matureRate = 0,
  feeRate = 0,
  holdingDays = 0,
  duration = 0,
  invalidInput = false,
  testIDScreen = '',
  ...frame
}: TSWithdrawWarningCardProps) => {
  const { t } = useTranslation();
  const rate = useInterestRateString(currentRate);
  const id = `${testIDScreen}.warning_card`;
  const box = {
    padding: 16,
    borderRadius: 12,
    backgroundColor: themeColors.warningBoxBackgroundColor,
    ...frame,
  };
  if (amount <= 0 || invalidInput) {
    return (
      <Box {...box} flexDirection="row" justifyContent="space-between" testID={`${id}.box`}>
        <Text flex={1} marginRight={12}>
          {t('common.early_withdraw_profit_now')}
        </Text>
        <Text bold color={themeColors.warning100}>
          {rate}
        </Text>
      </Box>
    );
  }
  const loss = calculateEarlyLostMoney({ amount, currentRate, matureRate, feeRate, holdingDays, duration });
  return (
    <Box {...box} testID={`${id}.box`}>
      <Box flexDirection="row" alignItems="center" gap={8}>
        <WarningCircleIcon size={20} weight="fill" color={themeColors.warning100} />
        <Text bold flex={1} numberOfLines={2}>
          {t('ts_withdraw_warning_card.what_happen_withdraw_early')}
        </Text>
      </Box>
      <Row
        label={t('ts_withdraw_warning_card.settle_profit_with_rate', {
          rate: `${inTwoDecimals(matureRate)}%`,
        })}
        value={loss.matureValueString}
        testID={`${id}_mature.text`}
      />
      <Row
        label={t('ts_withdraw_warning_card.withdraw_early_profit', {
          currentRate: inTwoDecimals(currentRate),
        })}
        value={loss.currentValueString}
        testID={`${id}_current.text`}
      />
      <Box height={1} marginTop={8} backgroundColor={themeColors.breakLine} />
      <Row
        isResult
        label={t('ts_withdraw_warning_card.compare_early_withdraw')}
        value={loss.compareValueString}
        testID={`${id}_compare.text`}
      />
    </Box>
  );
};
