import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { TRANSACTION_PAGE_SIZE } from '@/core/constants/stock';
import { useMissing } from '@/core/hooks';
import { push } from '@/core/navigation';
import { visitAgain } from '@/core/reading';
import { useAppSelector } from '@/core/state';
import { isAccountOpen, useAccountStates, type AccountState, type FrsHolding } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { PATIENCE } from '@/core/utils';
import { Box, STHeaderSection, WUnread } from '@/libs/ui';
import { isHeld, usePartnerHoldings, usePortfolioLogic } from '../../api/holdings';
import { STHoldingStockSection } from '../detail/STHoldingStockSection';
import { OrderHistoryEntry } from './OrderHistoryEntry';

const NONE: FrsHolding[] = [];

export interface STHoldingStockProps {
  code: string;
  frsPortfolio: FrsHolding[];
  /** The own account has told what it holds. */
  isOwnRead: boolean;
  readOwn: () => Promise<unknown>;
}

interface Baskets {
  /** Not known yet; what they hold is drawn elsewhere. */
  areBasketsMissing: boolean;
  readBaskets: () => Promise<unknown>;
}

const mayHold = (account: AccountState) => account === 'unknown' || isAccountOpen(account);

interface UntoldProps {
  firms: string;
  /** Changes with each answer. Firms that go on answering are only slow. */
  progress: string;
  read: () => Promise<unknown>;
}

/** Says where the customer may have more shares, once the firms have had their time, and asks these again. */
const Untold = ({ firms, progress, read }: UntoldProps) => {
  const { t } = useTranslation();
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLate, firms, progress]);
  useMissing(isLate, read);
  if (!isLate) return null;
  const retry = () => {
    setIsLate(false);
    void read();
    // Whatever else is missing on the page has no word of its own.
    visitAgain();
  };
  return (
    <WUnread
      what={t('stock.stock_detail.shares_at', { firms })}
      onRetry={retry}
      marginTop={16}
      testIDScreen="stock_holdings"
    />
  );
};

/** What the customer holds of a stock in every account, and the way to its orders; nothing without any. */
export const STHoldingStock = (props: STHoldingStockProps & Baskets) => {
  const { code, frsPortfolio, isOwnRead, readOwn, areBasketsMissing, readBaskets } = props;
  const { t, tx } = useTranslation();
  const isOwnOffered = useAppSelector((state) => state.stock.isEnabledFRS);
  const isBrokerHidden = useAppSelector((state) => !!state.stock.disabledStockFeatures.disableACBS);
  const { wsPortfolio, isBrokerRead, getWSPortfolio, getStockOrders, getWSTransactionIds, hasTransaction } =
    usePortfolioLogic();
  const { partnerHoldings, isPartnerRead, progress, getPartnerHoldings } = usePartnerHoldings(code);
  const accounts = useAccountStates(['own', 'broker', 'partner']);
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
  // The baskets' shares are in the own account, too.
  const mayOwn = isOwnOffered && mayHold(accounts.own);
  const isOwnMissing = mayOwn && !isOwnRead;
  const isBasketMissing = mayOwn && areBasketsMissing;
  const isBrokerMissing = !isBrokerHidden && !isBrokerRead && mayHold(accounts.broker);
  const untold = [
    isOwnMissing && 'Mavelo',
    !isPartnerRead && 'Rodizo',
    isBrokerMissing && 'ACBS',
    isBasketMissing && t('stock.stock_detail.baskets'),
  ];
  const firms = untold.filter(Boolean).join(', ');
  const readUntold = () =>
    Promise.all([
      isOwnMissing && readOwn(),
      isBasketMissing && readBaskets(),
      isBrokerMissing && getWSPortfolio(),
      !isPartnerRead && getPartnerHoldings(),
    ]);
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
      {!!firms && <Untold firms={firms} progress={progress} read={readUntold} />}
      {hasTransaction && (
        <OrderHistoryEntry
          title={t('stock.stock_detail.order_history', { code })}
          onPress={() => push('STOrderMSHistoryScreen', { code })}
        />
      )}
      {partnerHoldings.map(({ sub_account_no: subAccountNo, sub_account_type: type }) => (
        <OrderHistoryEntry
          key={subAccountNo}
          id={`see-order-history-${type}`}
          title={t('stock.stock_detail.order_history_at', {
            code,
            account: tx(`stock.stock_detail.holding_section.rodizo_${type}`),
          })}
          onPress={() => push('STRodizoTransactionByCodeScreen', { code, subAccountNo })}
        />
      ))}
    </>
  );
};
