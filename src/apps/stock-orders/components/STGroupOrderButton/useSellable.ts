import { useCallback, useState } from 'react';
import { useFRSPortfolio, useRodizoAssets, useRodizoPortfolio, useWSHoldings } from '@/core/stock';
import { store } from '@/core/state';

interface Held {
  code?: string | null;
  sellable_quantity?: number | null;
}

/** Nothing when the holdings can't be read. */
const canSell = (holdings: readonly Held[] | undefined, code: string) =>
  holdings?.some((holding) => holding.code === code && (holding.sellable_quantity ?? 0) > 0);

type Sellable = Partial<Record<'own' | 'broker' | 'partner', boolean>>;

/** On which ways the customer has shares of a stock to sell, as far as each has told. */
export const useSellable = (code: string) => {
  const { getFRSPortfolio } = useFRSPortfolio();
  const { getWSPortfolio } = useWSHoldings();
  const { fetchData: fetchSubAccounts } = useRodizoAssets();
  const { fetchData: fetchHoldings } = useRodizoPortfolio();
  const [sellable, setSellable] = useState<Sellable>({});

  const readPartner = useCallback(async () => {
    await fetchSubAccounts();
    const { rodizoSubAccounts } = store.getState().stock;
    const found: (boolean | undefined)[] = [];
    for (const { sub_account_no: number } of rodizoSubAccounts ?? []) {
      found.push(canSell((await fetchHoldings(number ?? ''))?.myStocks, code));
      if (found.at(-1)) return true;
    }
    return !rodizoSubAccounts || found.includes(undefined) ? undefined : false;
  }, [code, fetchSubAccounts, fetchHoldings]);

  const readSellable = useCallback(async () => {
    setSellable({});
    const note = async (way: keyof Sellable, answer: Promise<boolean | undefined>) => {
      const isSellable = await answer;
      setSellable((before) => ({ ...before, [way]: isSellable }));
    };
    await Promise.all([
      note(
        'own',
        getFRSPortfolio().then((held) => canSell(held, code)),
      ),
      note(
        'broker',
        getWSPortfolio().then((held) => canSell(held, code)),
      ),
      note('partner', readPartner()),
    ]);
  }, [code, getFRSPortfolio, getWSPortfolio, readPartner]);
  return { sellable, readSellable };
};
