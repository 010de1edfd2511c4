/*
 * Confirms a share transfer with the details the confirm screen put in the stock slice. From here
 * the customer goes to the portfolio of the source sub-account or, if that account still has
 * transferable stocks, starts another transfer. The transfer list is read again for this, as the
 * quantities known before the move are out of date.
 */
import { RodizoPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { useFocusedRead } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { formatAmount } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { WLink } from '@/libs/ui';
import { getRodizoStockTransferList } from '../api/transferableStocks';
import { MoveSuccess, Receiver } from '../components/MoveSuccess';
import { leaveMove, transferMore } from '../logic/steps';

/** Shares have moved to another sub-account. */
export const STRodizoStockInternalTransferSuccessScreen = () => {
  const { t } = useTranslation();
  const transfer = useAppSelector(({ stock }) => stock.rodizoStockTransferInternalInfo);
  // The fallback is needed because the read below is a hook and has to run on every render, so it
  // cannot wait behind the check for a missing transfer.
  const source = transfer?.sourceAccountNo ?? '';
  // While this is loading, or if it gives nothing, left is undefined and the link for another
  // transfer stays hidden. The receipt itself does not depend on it.
  const { data: left } = useFocusedRead(() => getRodizoStockTransferList(source));
  if (!transfer) return null;
  const { quantity, symbol, receiveAccountNo } = transfer;
  // Leaves the transfer steps first and then opens the portfolio, on the account the shares came
  // from rather than the one that received them.
  const seePortfolio = () => {
    leaveMove();
    navigate('STPortfolioDetailScreen', {
      accountType: StockAccount.RODIZO,
      tabIndex: RodizoPortfolioTabIndex.proportion,
      accountId: source,
    });
  };
  return (
    <MoveSuccess
      title={t('stock.rodizo_stock_transfer_internal_success.transaction_complete')}
      amount={`${formatAmount(quantity)} ${symbol}`}
      facts={[
        [t('stock.rodizo_stock_transfer_internal_success.account_source'), source],
        [
          t('stock.rodizo_stock_transfer_internal_success.beneficiary_account'),
          <Receiver
            key="receiver"
            accountNo={receiveAccountNo}
            kind={t('stock.rodizo_stock_transfer_internal_success.internal_account')}
          />,
        ],
        [t('stock.rodizo_stock_transfer_internal_success.stock_code'), symbol],
        [t('stock.rodizo_stock_transfer_internal_success.quantity'), formatAmount(quantity)],
      ]}
      buttonLabel={t('stock.rodizo_stock_transfer_internal_success.see_portfolio')}
      onLeave={seePortfolio}
      testIDScreen="STRodizoStockInternalTransferSuccessScreen"
    >
      {left?.size ? (
        <WLink
          alignSelf="center"
          label={t('stock.rodizo_stock_transfer_internal_success.transfer_again')}
          accessibilityLabel="transfer-again"
          onPress={() => transferMore(source)}
        />
      ) : null}
    </MoveSuccess>
  );
};
