import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { CircleIcon } from 'phosphor-react-native/src/icons/Circle';
import { formatDong } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLatest } from '@/core/utils';
import { useCallback } from 'react';
import { Box, STBuyingPowerButton, STText, TouchArea } from '@/libs/ui';
import { STFRSBuyQtyInput } from '../../components/buyInputs';
import { OrderEntryFrame } from '../../components/OrderEntryFrame';
import { useBuyInput } from './useBuyInput';

interface RewardRowProps {
  reward: number;
  isUsed: boolean;
  onPress: () => void;
}

const RewardRow = ({ reward, isUsed, onPress }: RewardRowProps) => {
  const { t } = useTranslation();
  const Icon = isUsed ? CheckCircleIcon : CircleIcon;
  return (
    <TouchArea
      accessibilityLabel={isUsed ? 'frs-buy-unuse-reward' : 'frs-buy-use-reward'}
      spokenLabel={t('stock.frs_buy.use_reward')}
      flexDirection="row"
      alignItems="center"
      gap={8}
      onPress={onPress}
    >
      <Icon size={20} weight={isUsed ? 'fill' : 'regular'} color={themeColors.primary100} />
      <Box flex={1}>
        <STText>{t('stock.frs_buy.use_reward')}</STText>
      </Box>
      <STText bold color={isUsed ? themeColors.primary100 : themeColors.text40}>
        {`-${formatDong(reward)}`}
      </STText>
    </TouchArea>
  );
};

/** How many shares of a stock to buy on the own account. */
export const STFRSBuyInput = () => {
  const { t } = useTranslation();
  const input = useBuyInput();
  const { entry, latestPrice, usesReward } = input;
  const latest = useLatest(entry.handleChangeQty);
  const change = useCallback(
    (text: string, isFromSuggestion: boolean) => latest.current(text, isFromSuggestion),
    [latest],
  );
  return (
    <OrderEntryFrame
      title={t('stock.frs_buy.buy_stock_label')}
      code={input.code}
      price={latestPrice}
      priceLabel={(values) => t('stock.frs_buy.market_price_label', values)}
      means={
        <STBuyingPowerButton
          frsUserBP={input.buyingPower}
          userRewardBalance={input.rewardBalance}
          usingReward={usesReward}
          fromScreen="STFRSBuyInput"
        />
      }
      options={
        input.showsReward ? (
          <RewardRow reward={input.reward} isUsed={usesReward} onPress={input.toggleReward} />
        ) : null
      }
      onRetry={input.retry}
      valueLabel={t('stock.frs_buy.temporary_match_value')}
      value={latestPrice === undefined ? undefined : entry.estimateAmount}
      submitLabel={t('stock.frs_buy.continue_label')}
      isSubmitting={input.isSubmitting}
      onSubmit={input.goOn}
      maintenanceAlert={input.maintenanceAlert}
    >
      <STFRSBuyQtyInput qtyError={entry.qtyError} onChangeQty={change} minValue={1} maxValue={99} />
    </OrderEntryFrame>
  );
};
