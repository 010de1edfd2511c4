import { memo } from 'react';
import { STThemeRisk } from '@/core/constants/stock';
import { formatPercentChange } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, RemoteDrawing, STText, TouchArea } from '@/libs/ui';
import type { Theme } from '../../api/discovery';
import { PriceChange } from '../PriceChange';

const RISKS = {
  [STThemeRisk.LOW]: 'stock.st_thematic_risk_assessment.low',
  [STThemeRisk.MEDIUM]: 'stock.st_thematic_risk_assessment.medium',
  [STThemeRisk.HIGH]: 'stock.st_thematic_risk_assessment.high',
} as const;

export interface STThematicThemeCardProps {
  themeData: Theme;
  onPress: (theme: Theme) => void;
}

/** A basket of stocks with something in common. */
export const STThematicThemeCard = memo(({ themeData, onPress }: STThematicThemeCardProps) => {
  const { t } = useTranslation();
  const { name, logo_url, supplier, historical_performance_percentage, risk_assessment } = themeData;
  const performance = (historical_performance_percentage ?? 0) * 100;
  const risk = RISKS[risk_assessment as STThemeRisk];
  return (
    <TouchArea
      accessibilityLabel="press-theme-card"
      label={name ?? ''}
      flexGrow={1}
      marginTop={16}
      padding={12}
      borderRadius={16}
      backgroundColor={themeColors.surfacePrimary}
      onPress={() => onPress(themeData)}
    >
      <Box marginBottom={8}>
        <RemoteDrawing url={logo_url} size={48} />
      </Box>
      <Box flexGrow={1}>
        <STText semiBold>{name}</STText>
        <STText size={12} lineHeight={16} color={themeColors.text60}>
          {t('stock.st_thematic_supplier', { supplier: supplier?.name ?? '' })}
        </STText>
      </Box>
      <Box marginTop={8} padding={8} gap={4} borderRadius={8} backgroundColor={themeColors.background700}>
        <Box flexDirection="row" flexWrap="wrap" gap={4}>
          <STText size={12} lineHeight={16}>{`${t('stock.st_thematic_backtesting')}:`}</STText>
          <PriceChange bold isFall={(performance ?? 0) < 0}>
            {formatPercentChange(performance)}
          </PriceChange>
        </Box>
        <STText size={12} lineHeight={16}>
          {`${t('stock.st_risk')}: `}
          <STText bold size={12} lineHeight={16}>
            {risk && t(risk)}
          </STText>
        </STText>
      </Box>
    </TouchArea>
  );
});
