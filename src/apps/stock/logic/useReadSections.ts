import { useCallback } from 'react';
import type { ST_STOCK_DETAIL_TAB_NAME } from '@/core/constants/stock';
import { useCheckSectionInViewPortLogic as useReadSectionsOf } from '@/core/stock';
import { useLogEvent } from '@/core/tracking';
import { getHeight } from '@/libs/ui';

/** What stands above and below a tab of a stock's page. */
const AROUND = 260;

/** Reports which sections of a tab of a stock's page are read. */
export const useCheckSectionInViewPortLogic = (tab_name: ST_STOCK_DETAIL_TAB_NAME, isActive = false) => {
  const logEvent = useLogEvent();
  const report = useCallback(
    (section: string) => void logEvent('stock_scroll_stock_detail', { tab_name, section }),
    [logEvent, tab_name],
  );
  return useReadSectionsOf(getHeight(100) - AROUND, isActive, report);
};
