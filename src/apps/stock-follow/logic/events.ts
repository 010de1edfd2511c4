/*
 * Logs the press that begins a price alert, adding growth and tab only where they apply.
 */
import type { FrsHolding } from '@/core/stock';
import type { useLogEvent } from '@/core/tracking';

interface Begun {
  from_screen: string;
  stock_code: string;
  holding?: FrsHolding;
  tab_name?: string;
}

/** A customer begins to create a price alert. */
export const handleLogClickCreatePriceAlertEvent = (
  logEvent: ReturnType<typeof useLogEvent>,
  { from_screen, stock_code, holding, tab_name }: Begun,
) => {
  const growth = holding?.price_data?.total_growth?.growth_rate;
  // A growth of 0 is still sent, because the check is for a number and not for a truthy value.
  logEvent('stock_click_create_price_alert', {
    stock_code,
    from_screen,
    is_in_portfolio: !!holding,
    ...(typeof growth === 'number' && { growth }),
    ...(from_screen === 'STStockDetailScreen' && { tab_name }),
  });
};
