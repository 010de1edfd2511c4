import type { ReactNode } from 'react';
import { RcmdCardType } from '@/core/constants/stock';
import { formatPercentChange, formatStockPrice } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, HStack, STStockLogo, STText, TouchArea, underWhite } from '@/libs/ui';
import type { Recommendation } from '../../api/discovery';
import { PriceChange } from '../PriceChange';
import { CARD_WIDTH } from './STCategoryItemCard';

export interface STRecommendationCardItemProps extends Recommendation {
  cardType: RcmdCardType;
  onPress: (stockCode: string) => void;
}

const ConsensusLabel = ({ recommendation }: Pick<Recommendation, 'recommendation'>) => {
  const { t } = useTranslation();
  const labels = {
    BUY: { text: t('stock.st_should_buy'), color: themeColors.positive100 },
    SELL: { text: t('stock.st_should_sell'), color: themeColors.destructive },
    HOLD: { text: t('stock.st_should_hold'), color: themeColors.warning100 },
  };
  const { text, color } = labels[recommendation] ?? labels.HOLD;
  return (
    <Box paddingHorizontal={8} paddingVertical={2} borderRadius={100} backgroundColor={underWhite(color)}>
      <STText bold size={12} lineHeight={16} color={themeColors.white}>
        {text}
      </STText>
    </Box>
  );
};

interface ColumnProps {
  label: string;
  size: number;
  children: ReactNode;
}

const Column = ({ label, size, children }: ColumnProps) => (
  <Box flexShrink={1}>
    <STText size={size} lineHeight={size + 4} color={themeColors.text60}>
      {label}
    </STText>
    {children}
  </Box>
);

/** What analysts advise on a stock: a card of a strip, or one as wide as its list. */
export const STRecommendationCardItem = (props: STRecommendationCardItemProps) => {
  const { stockCode, stockName, stockLogo, targetPrice, expectation, lastPrice, cardType, onPress } = props;
  const { t } = useTranslation();
  const isSmall = cardType === RcmdCardType.SMALL;
  const size = isSmall ? 12 : 14;
  const isFall = (targetPrice ?? 0) < (lastPrice ?? 0);
  const figure = { size, lineHeight: size + 6 };
  return (
    <TouchArea
      accessibilityLabel="recommendation-item"
      label={stockCode}
      borderRadius={16}
      overflow="hidden"
      justifyContent="space-between"
      backgroundColor={themeColors.surfacePrimary}
      {...(isSmall && { width: Math.max(CARD_WIDTH, 240), minHeight: CARD_WIDTH * 0.6 })}
      onPress={() => onPress(stockCode)}
    >
      <Box flexDirection="row" gap={12} padding={16}>
        <STStockLogo logo={stockLogo} />
        <Box flex={1}>
          <Box flexDirection="row" alignItems="center" gap={8}>
            <STText bold>{stockCode}</STText>
            <ConsensusLabel {...props} />
          </Box>
          <STText size={12} lineHeight={16} numberOfLines={2}>
            {stockName}
          </STText>
        </Box>
      </Box>
      <HStack
        alignItems="flex-start"
        gap={8}
        margin={4}
        marginTop={0}
        paddingHorizontal={isSmall ? 8 : 24}
        paddingVertical={8}
        borderRadius={12}
        backgroundColor={themeColors.background700}
      >
        <Column label={t('stock.st_latest_price')} size={size}>
          <STText {...figure}>{formatStockPrice(lastPrice || undefined)}</STText>
        </Column>
        <Column label={t('stock.st_valuation')} size={size}>
          <STText bold {...figure}>
            {formatStockPrice(targetPrice)}
          </STText>
        </Column>
        <Column label={t(isFall ? 'stock.st_risk' : 'stock.st_profit')} size={size}>
          <PriceChange bold isFall={isFall} {...figure}>
            {formatPercentChange(expectation)}
          </PriceChange>
        </Column>
      </HStack>
    </TouchArea>
  );
};
