import { useDisclosure, useOpening } from '@/core/hooks';
import { askMarket, getMPTradingTime } from '@/core/stock';
import { showFailure } from '@/core/toast';
import { TradingHoursNotice } from './TradingHoursNotice';

/** Goes on while the market trades, which is asked at the press; else `notice` says when it does. */
export const useWhileTrading = () => {
  const { isVisible, onShow, onHide } = useDisclosure();
  const [start, isAsking] = useOpening(async (goOn: () => unknown) => {
    const market = await askMarket();
    if (!market) return () => showFailure();
    return getMPTradingTime(market.status, market.isEODSettlement) === 'in-hour' ? goOn : onShow;
  });
  return { start, isAsking, notice: <TradingHoursNotice visible={isVisible} onClose={onHide} /> };
};
