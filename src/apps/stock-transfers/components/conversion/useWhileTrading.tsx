import { useDisclosure, useSending } from '@/core/hooks';
import { useOrderPhase } from '@/core/stock';
import { showFailure } from '@/core/toast';
import { TradingHoursNotice } from './TradingHoursNotice';

/** Goes on while the market trades, which is asked at the press; else `notice` says when it does. */
export const useWhileTrading = () => {
  const { readPhase } = useOrderPhase();
  const { isVisible, onShow, onHide } = useDisclosure();
  const [start, isAsking] = useSending(async (goOn: () => unknown) => {
    const { isKnown, tradingTime } = await readPhase();
    if (!isKnown) return showFailure();
    return tradingTime === 'in-hour' ? goOn : onShow;
  });
  return { start, isAsking, notice: <TradingHoursNotice visible={isVisible} onClose={onHide} /> };
};
