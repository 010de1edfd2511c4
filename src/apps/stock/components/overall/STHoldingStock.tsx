import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { TRANSACTION_PAGE_SIZE } from '@/core/constants/stock';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import type { FrsHolding } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { Box, STHeaderSection } from '@/libs/ui';
import { isHeld, usePartnerHoldings, usePortfolioLogic } from '../../api/holdings';
import { STHoldingStockSection } from '../detail/STHoldingStockSection';
import { OrderHistoryEntry } from './OrderHistoryEntry';

const NONE: FrsHolding[] = [];

export interface STHoldingStockProps {
  code: string;
  frsPortfolio: FrsHolding[];
}

/** What the customer holds of a stock in every account, and the way to its orders; nothing without any. */
export const STHoldingStock = ({ code, frsPortfolio }: STHoldingStockProps) => {
  const { t, tx } = useTranslation();
  const isOwnOffered = useAppSelector((state) => state.stock.isEnabledFRS);
  const isBrokerHidden = useAppSelector((state) => !!state.stock.disabledStockFeatures.disableACBS);
  const { wsPortfolio, getWSPortfolio, getStockOrders, getWSTransactionIds, hasTransaction } =
    usePortfolioLogic();
  const { partnerHoldings, getPartnerHoldings } = usePartnerHoldings(code);
  useFocusEffect(
    useCallback(() => {
      void getWSPortfolio();
      void getPartnerHoldings();
      void getStockOrders({ first: TRANSACTION_PAGE_SIZE, query: `instrument:${code}` });
      void getWSTransactionIds({ variables: { input: { instrument: code } } });
    }, [code, getWSPortfolio, getPartnerHoldings, getStockOrders, getWSTransactionIds]),
  );
  const own = isOwnOffered ? frsPortfolio : NONE;
  const isAny =
    own.some(isHeld(code)) ||
    (!isBrokerHidden && wsPortfolio.some(isHeld(code))) ||
    partnerHoldings.length > 0;
  return (
    <>
      {isAny && (
        <Box marginTop={16} gap={16}>
          <STHeaderSection title={t('stock.stock_detail.holding_stock')} />
          <STHoldingStockSection
            code={code}
            frsPortfolio={own}
            wsPortfolio={wsPortfolio}
            rodizoPortfolios={partnerHoldings}
          />
        </Box>
      )}
      {hasTransaction && (
        <OrderHistoryEntry
          title={t('stock.stock_detail.order_history', { code })}
          onPress={() => navigate('STOrderMSHistoryScreen', { code })}
        />
      )}
      {partnerHoldings.map(({ sub_account_no: subAccountNo, sub_account_type: type }) => (
        <OrderHistoryEntry
          key={subAccountNo}
          id={`see-order-history-${subAccountNo}`}
          title={t('stock.stock_detail.order_history_at', {
            code,
            account: tx(`stock.stock_detail.holding_section.rodizo_${type}`),
          })}
          onPress={() => navigate('STRodizoTransactionByCodeScreen', { code, subAccountNo })}
        />
      ))}
    </>
  );
};
