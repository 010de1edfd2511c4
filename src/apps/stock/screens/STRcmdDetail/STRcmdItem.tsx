import { LABEL_DEFAULT_VALUE } from '@/core/constants';
import { formatStockQuantity } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, STSignalLabel, STText, TouchArea, underWhite } from '@/libs/ui';
import { ADVICE } from '../../logic/reports';

export interface STRcmdItemProps {
  brokerHouseCode: string;
  brokerHouseName?: string | null;
  analystRecommendation?: string | null;
  /** In dong. */
  targetPrice?: number | null;
  /** The expected return in percent. */
  change?: number | null;
  onPress: () => void;
}

const colorOf = (advice?: string | null) => {
  if (advice === 'BUY') return underWhite(themeColors.positive100);
  if (advice === 'SELL') return underWhite(themeColors.destructive);
  return advice === 'HOLD' ? underWhite(themeColors.warning100) : undefined;
};

/** What one broker house advises, and what it thinks the stock is worth. */
export const STRcmdItem = (props: STRcmdItemProps) => {
  const { brokerHouseCode, brokerHouseName, analystRecommendation, targetPrice, change, onPress } = props;
  const { t } = useTranslation();
  const advice = ADVICE[analystRecommendation ?? ''];
  const target = targetPrice ? formatStockQuantity(targetPrice / 1000, true, 2) : LABEL_DEFAULT_VALUE;
  return (
    <TouchArea
      accessibilityLabel={`recommendation-card-${brokerHouseCode}`}
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={16}
      marginBottom={16}
      borderRadius={16}
      backgroundColor={themeColors.surfacePrimary}
      onPress={onPress}
    >
      <Center width={40} height={40} borderRadius={20} backgroundColor={colorOf(analystRecommendation)}>
        <STText semiBold size={12} lineHeight={16} color={themeColors.white}>
          {advice && t(advice)}
        </STText>
      </Center>
      <Box flex={1}>
        <STText bold>{brokerHouseCode}</STText>
        <STText size={12} lineHeight={16} color={themeColors.text70}>
          {brokerHouseName}
        </STText>
      </Box>
      <Box padding={8} borderRadius={12} backgroundColor={themeColors.background700}>
        <STText size={12} lineHeight={20}>
          {`${t('stock.rcmd_screen.target_label')}: `}
          <STText bold>{target}</STText>
        </STText>
        <Box flexDirection="row" alignItems="center" gap={4}>
          <STText size={12} lineHeight={20}>
            {`${t('stock.rcmd_screen.expected_label')}:`}
          </STText>
          <STSignalLabel changeValue={change} />
        </Box>
      </Box>
    </TouchArea>
  );
};
