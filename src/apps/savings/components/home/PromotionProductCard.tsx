import { ClockIcon } from 'phosphor-react-native/src/icons/Clock';
import { GiftIcon } from 'phosphor-react-native/src/icons/Gift';
import { useInterestRateString } from '@/core/hooks';
import type { SavingProductInfo } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatLastDay, formatNumber } from '@/core/utils';
import { Box, Caption, Center, ReplacedText, Text, TouchArea } from '@/libs/ui';

interface PromotionProductCardProps {
  data: SavingProductInfo;
  onPress?: (data: SavingProductInfo) => void;
  disabled?: boolean;
}

const Expiry = ({ endDate }: Pick<SavingProductInfo, 'endDate'>) => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center">
      <ClockIcon size={14} color={themeColors.text60} />
      {endDate ? (
        <Caption marginLeft={4}>{t('sa_home.expired_at', { date: formatLastDay(endDate) })}</Caption>
      ) : null}
    </Box>
  );
};

const Rates = ({ matureInterestRate, oldInterestRate }: SavingProductInfo) => {
  const rate = useInterestRateString(matureInterestRate?.interestRate ?? 0);
  const replaced = useInterestRateString(oldInterestRate ?? 0);
  return (
    <Box alignItems="flex-end" marginLeft={12}>
      <Text bold size={16} lineHeight={24} color={themeColors.positive100}>
        {rate}
      </Text>
      <ReplacedText>{replaced}</ReplacedText>
    </Box>
  );
};

const Bound = ({ label, amount = 0 }: { label: string; amount?: number }) => (
  <Box flex={1} alignItems="center">
    <Caption>{label}</Caption>
    <Text semiBold numberOfLines={1} adjustsFontSizeToFit>
      {formatNumber(amount, { showCurrency: true })}
    </Text>
  </Box>
);

/** A term product at a better rate, with what may be deposited. */
export const PromotionProductCard = ({ data, onPress, disabled = false }: PromotionProductCardProps) => {
  const { t, tx } = useTranslation();
  return (
    <TouchArea
      disabled={disabled}
      accessibilityLabel="press-promotion-product"
      padding={4}
      marginBottom={12}
      borderRadius={16}
      opacity={disabled ? 0.4 : 1}
      backgroundColor={disabled ? themeColors.inputBackgroundInPopup : themeColors.primary10}
      onPress={() => onPress?.(data)}
    >
      <Box flexDirection="row" alignItems="center" padding={12}>
        <Center width={40} height={40} borderRadius={10} backgroundColor={themeColors.primary20}>
          <GiftIcon size={22} weight="fill" color={themeColors.primary100} />
        </Center>
        <Box flex={1} marginLeft={12}>
          <Text bold>{tx(data.name ?? '')}</Text>
          <Expiry endDate={data.endDate} />
        </Box>
        <Rates {...data} />
      </Box>
      <Box
        flexDirection="row"
        paddingVertical={12}
        paddingHorizontal={8}
        borderRadius={12}
        backgroundColor={themeColors.cardBackground}
      >
        <Bound label={t('sa_home.min_deposit')} amount={data.minDepositAmount} />
        <Box width={1} backgroundColor={themeColors.breakLine} />
        <Bound label={t('sa_home.limit')} amount={data.externalRemainingAmount} />
      </Box>
    </TouchArea>
  );
};
