import { useCallback, useState } from 'react';
import { useFRSPortfolio, useRodizoAssets, useRodizoPortfolio, useWSHoldings } from '@/core/stock';
import { store } from '@/core/state';

interface Held {
  code?: string | null;
  sellable_quantity?: number | null;
}

/** What can't be read may be there: the way itself tells. */
const canSell = (holdings: readonly Held[] | undefined, code: string) =>
  !holdings || holdings.some((holding) => holding.code === code && (holding.sellable_quantity ?? 0) > 0);

/** On which ways the customer has shares of a stock to sell. */
export const useSellable = (code: string) => {
  const { getFRSPortfolio } = useFRSPortfolio();
  const { getWSPortfolio } = useWSHoldings();
  const { fetchData: fetchSubAccounts } = useRodizoAssets();
  const { fetchData: fetchHoldings } = useRodizoPortfolio();
  const [sellable, setSellable] = useState({ own: false, broker: false, partner: false });

  const readPartner = useCallback(async () => {
    await fetchSubAccounts();
    const { rodizoSubAccounts } = store.getState().stock;
    for (const { sub_account_no: number } of rodizoSubAccounts ?? [])
      if (canSell((await fetchHoldings(number ?? ''))?.myStocks, code)) return true;
    return !rodizoSubAccounts;
  }, [code, fetchSubAccounts, fetchHoldings]);

  const readSellable = useCallback(async () => {
    const [own, broker, partner] = await Promise.all([getFRSPortfolio(), getWSPortfolio(), readPartner()]);
    setSellable({ own: canSell(own, code), broker: canSell(broker, code), partner });
  }, [code, getFRSPortfolio, getWSPortfolio, readPartner]);
  return { sellable, readSellable };
};
