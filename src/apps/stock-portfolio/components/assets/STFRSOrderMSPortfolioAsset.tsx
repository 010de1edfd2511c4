import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { useEffect } from 'react';
import { FRSPortfolioTabIndex } from '@/core/constants/stock';
import { useWhile } from '@/core/hooks';
import { useFRSOrderMSAssets } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { AdsBannerList, Later, STText, TouchArea } from '@/libs/ui';
import { useTabRead } from '../../logic/useTabRead';
import { AssetsTab } from './AssetsTab';
import { STFRSOrderMSPendingTrans } from './pendingOrders';
import { OwnSummary } from './STFRSPortfolioAsset';

/** The own account's money and shares, and the orders that wait. */
export const STFRSOrderMSPortfolioAsset = ({ onOpenTab }: { onOpenTab: (key: number) => void }) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { areOrdersRead, ...assets } = useFRSOrderMSAssets();
  const pendingTrans = areOrdersRead ? assets.pendingTrans : undefined;
  const reading = useTabRead(assets);
  useWhile(assets.pendingTrans.length > 0, reading.retry);
  useEffect(() => logEvent('stock_visit_portfolio_frs_totalassets'), [logEvent]);
  return (
    <AssetsTab
      reading={reading}
      summary={
        assets.cashHolding && (
          <>
            <OwnSummary {...assets} pendingTrans={pendingTrans} />
            <TouchArea
              accessibilityLabel="cash-history"
              flexDirection="row"
              alignItems="center"
              justifyContent="space-between"
              onPress={() => onOpenTab(FRSPortfolioTabIndex.cashHistory)}
            >
              <STText semiBold color={themeColors.primary100}>
                {t('stock.portfolio_asset_tab.cash_history')}
              </STText>
              <CaretRightIcon size={16} color={themeColors.primary100} />
            </TouchArea>
          </>
        )
      }
      orders={pendingTrans && <STFRSOrderMSPendingTrans pendingTrans={pendingTrans} />}
    >
      <Later>
        <AdsBannerList />
      </Later>
    </AssetsTab>
  );
};
