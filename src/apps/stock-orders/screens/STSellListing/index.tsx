import { useTranslation } from '@/core/texts';
import { SellList } from '../../components/SellList';
import { useSellListing } from './useSellListing';

/** The choice of a stock to sell, when an order began without one. */
export const STSellListing = () => {
  const { t } = useTranslation();
  const listing = useSellListing();
  const account = listing.isLimitOrder ? 'acbs' : 'mavelo';
  return <SellList title={t(`stock.sell_stock_listing.sell_from_${account}_label`)} listing={listing} />;
};
