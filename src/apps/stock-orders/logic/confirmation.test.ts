/*
 * Renders the warning hook with the real Vietnamese texts and looks for the words that set a sale
 * apart from a buy.
 */
import { renderHook } from '@testing-library/react-native';
import type { TradingTime } from '@/core/stock';
import { texts } from '../texts';
import { frsConfirmOrderLogic } from './confirmation';

// Has to be done before the hooks run, as the checks look for translated words, not for keys.
beforeAll(texts.load);

const noteOf = async (time: TradingTime, side: 'Buy' | 'Sell') =>
  (await renderHook(() => frsConfirmOrderLogic.useWarningDescription(time, side))).result.current
    .warningDescription;

test('outside trading hours a sale is told its lowest price, a buy what is set aside', async () => {
  const sale = await noteOf('gtc-hour', 'Sell');
  expect(sale).toContain('thấp nhất là giá sàn');
  expect(sale).not.toContain('tạm giữ');
  const buy = await noteOf('gtc-hour', 'Buy');
  expect(buy).toContain('tạm giữ');
  // This phase has no warning, so the note is an empty string.
  expect(await noteOf('out-of-trading', 'Sell')).toBe('');
});
