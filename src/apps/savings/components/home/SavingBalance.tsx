import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { useHideBalance } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box, CircleButton, Text, WButton, WHideSwitch } from '@/libs/ui';

interface Totals {
  /** In dong; nothing until it is known. */
  totalSavingBalance?: number;
  interestAmount?: number;
  isLoading?: boolean;
}

export interface SavingBalanceProps extends Totals {
  /** Takes the place of the deposit. */
  onOverridePressCard?: () => void;
}

const ID = 'saving_home_screen.total_saving_card';
const UNKNOWN = '--';

const ToPortfolio = () => (
  <CircleButton
    size={28}
    backgroundColor={themeColors.primary10}
    accessibilityLabel="press-go-to-saving-portfolio"
    testID={`${ID}_saving_portfolio_management.touch_area`}
    onPress={() => navigate('SavingPortfolioScreen')}
  >
    <CaretRightIcon size={14} weight="bold" color={themeColors.primary100} />
  </CircleButton>
);

const Total = ({ text }: { text: string }) => (
  <Box flexDirection="row" alignItems="center" gap={12} marginTop={4}>
    <Text
      bold
      size={28}
      lineHeight={40}
      flexShrink={1}
      numberOfLines={1}
      adjustsFontSizeToFit
      testID={`${ID}_balance.text`}
    >
      {text}
    </Text>
    <ToPortfolio />
  </Box>
);

const Interest = ({ text }: { text: string }) => (
  <Text bold size={16} lineHeight={24} color={themeColors.interestColor} testID={`${ID}_interest.text`}>
    {text}
  </Text>
);

const Amounts = ({ totalSavingBalance, interestAmount = 0, isLoading = false }: Totals) => {
  const { t } = useTranslation();
  const { isHidden } = useHideBalance();
  if (totalSavingBalance === undefined) {
    return (
      <>
        <Total text={UNKNOWN} />
        {isLoading ? <Interest text={UNKNOWN} /> : <Text>{t('sa_home.balance_unknown')}</Text>}
      </>
    );
  }
  const balance = formatNumber(totalSavingBalance, { showCurrency: true });
  const interest = `+${formatNumber(interestAmount, { showCurrency: true })}`;
  return (
    <>
      <Total text={isHidden ? '*** *** ***' : balance} />
      <Interest text={isHidden ? '*** ***' : interest} />
    </>
  );
};

const deposit = () => navigate('TSSavingInputScreen', { quickFlow: true, source: 'saving_home' });

/** What the customer has saved in all. */
export const SavingBalance = ({ onOverridePressCard, ...totals }: SavingBalanceProps) => {
  const { t } = useTranslation();
  return (
    <Box
      padding={20}
      marginBottom={16}
      borderRadius={20}
      backgroundColor={themeColors.cardBackground}
      shadowColor={themeColors.generalShadowColor}
      shadowOffset={{ width: 0, height: 8 }}
      shadowOpacity={0.08}
      shadowRadius={24}
      elevation={3}
    >
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Text color={themeColors.text60}>{t('sa_home.total_saving')}</Text>
        <WHideSwitch
          showLabel={t('sa_home.show_label')}
          hideLabel={t('sa_home.hidden_label')}
          testID={`${ID}_eye.touch_area`}
        />
      </Box>
      <Amounts {...totals} />
      <WButton
        marginTop={16}
        minHeight={46}
        label={t('common.deposit')}
        accessibilityLabel="total_saving_card_saving_deposit"
        onPress={onOverridePressCard ?? deposit}
      />
    </Box>
  );
};
