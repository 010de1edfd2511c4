import type { ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import { WListState } from '@/libs/ui';
import type { useTabRead } from '../../logic/useTabRead';
import { TabScroll } from '../frame/TabScroll';
import { AssetsPlaceholder } from '../placeholders';

interface AssetsTabProps {
  reading: ReturnType<typeof useTabRead>;
  /** What the account is worth; nothing until that is read. */
  summary: ReactNode;
  /** The orders that wait; nothing until they are read. */
  orders: ReactNode;
  children?: ReactNode;
}

/** An account's money, and the orders that wait there. Each shows without the other. */
export const AssetsTab = ({ reading, summary, orders, children }: AssetsTabProps) => {
  const { t } = useTranslation();
  const { state, retry, refresh } = reading;
  const missing = { state, onRetry: retry, testIDScreen: 'STPortfolioDetailScreen' };
  return (
    <TabScroll {...refresh}>
      {summary || (
        <WListState
          what={t('stock.portfolio_asset_tab.assets')}
          placeholder={<AssetsPlaceholder />}
          {...missing}
        />
      )}
      {orders || (summary && <WListState what={t('stock.portfolio_asset_tab.open_orders')} {...missing} />)}
      {children}
    </TabScroll>
  );
};
