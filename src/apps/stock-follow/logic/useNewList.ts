import { useState } from 'react';
import { LIMIT_TO_CREATE_WATCH_LIST } from '@/core/constants/stock';
import { useLogEvent } from '@/core/tracking';

/** The way to one more list, as long as there may be one. */
export const useNewList = (count: number, fromScreen: string) => {
  const logEvent = useLogEvent();
  const [popup, setPopup] = useState<'create' | 'limit'>();
  return {
    popup,
    close: () => setPopup(undefined),
    start: () => {
      logEvent('stock_click_create_new_watchlist', { from_screen: fromScreen });
      setPopup(count >= LIMIT_TO_CREATE_WATCH_LIST ? 'limit' : 'create');
    },
  };
};
