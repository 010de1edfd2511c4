import { useEffect } from 'react';
import { useWSOrderPages } from '@/core/stock';
import { useLogEvent } from '@/core/tracking';
import { STWSOrderList, useOrderPages } from '@/libs/ui';

/** All orders at the broker. */
export const STWSPortlioTransactions = () => {
  const logEvent = useLogEvent();
  useEffect(() => logEvent('stock_visit_portfolio_ws_order'), [logEvent]);
  return <STWSOrderList {...useOrderPages(useWSOrderPages())} />;
};
