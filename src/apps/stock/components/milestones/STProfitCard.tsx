import { memo, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { Burst } from '@/assets/animations/Burst';
import { Chart } from '@/assets/drawings/Chart';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { formatDate, formatNumber } from '@/core/utils';
import { Box, STStockLogo, STText } from '@/libs/ui';
import { useAhaProfit, type ProfitMilestone } from '../../api/milestones';

export interface STProfitCardProps {
  profitData: ProfitMilestone;
  /** The card's page shows. */
  isFocusedSlide: boolean;
}

export const profitOf = ({ growth_rate }: ProfitMilestone) =>
  `+${formatNumber(growth_rate ?? 0, { decimalCount: 1 })}%`;

/** How often the app has come to the front: an animation with it as its key starts again then. */
const useReturns = () => {
  const [returns, setReturns] = useState(0);
  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active') setReturns((count) => count + 1);
    });
    return () => listener.remove();
  }, []);
  return returns;
};

/** A profit that one of the customer's stocks has reached. Whoever has looked at it is not told again. */
export const STProfitCard = memo(({ profitData, isFocusedSlide }: STProfitCardProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { updateViewStockGrowthAlert } = useAhaProfit();
  const returns = useReturns();
  const isSeen = useRef(false);
  const { id, stock_asset, stock_asset_id, created_at } = profitData;

  const see = useEffectEvent(() => {
    logEvent('stock_view_aha_profit', {
      stock_code: stock_asset?.code ?? '',
      profit: profitData.growth_rate,
      date_of_profit_milestone: formatDate(created_at),
    });
    if (isSeen.current || !id || profitData.viewed_at || profitData.expired_at) return;
    isSeen.current = true;
    void updateViewStockGrowthAlert({ variables: { stock_growth_alert_id: id } });
  });
  useEffect(() => {
    if (isFocusedSlide) see();
  }, [isFocusedSlide, id]);

  if (!stock_asset_id) return null;
  return (
    <Box flex={1} alignItems="center" justifyContent="center" gap={12} padding={24}>
      {isFocusedSlide ? (
        <Burst key={returns} size={180} loop>
          <Chart x={0} y={0} size={64} />
        </Burst>
      ) : (
        <Box height={180} />
      )}
      <STStockLogo logo={stock_asset?.logo} size={56} />
      <STText semiBold size={16} lineHeight={24} textAlign="center">
        {stock_asset?.code} {t('stock.aha_profit.reach_profit')}
      </STText>
      <STText bold size={48} lineHeight={56} color={themeColors.algaeGreen}>
        {profitOf(profitData)}
      </STText>
      <STText color={themeColors.text60}>{formatDate(created_at)}</STText>
    </Box>
  );
});
