import { useState, type ReactNode } from 'react';
import { formatAmount, formatStockQuantity } from '@/core/stock';
import { useAppSelector } from '@/core/state';
import { tx } from '@/core/texts';
import { Box, STTabbar, SwipePages, useExplanation } from '@/libs/ui';
import { Holding } from './Holding';

type Figure = number | null | undefined;

/** A stock in a portfolio, whichever account holds it. */
export interface HeldStock {
  code?: string | null;
  quantity?: Figure;
  sellable_quantity?: Figure;
  average_price?: Figure;
  price_data?: {
    total_current_value?: Figure;
    total_growth?: { growth_amount?: Figure; growth_rate?: Figure } | null;
  } | null;
}

/** A sub-account at the partner with the stocks that it holds. */
export interface HeldAtPartner {
  sub_account_no: string;
  sub_account_type?: string | null;
  stocks: readonly HeldStock[];
}

export interface STHoldingStockSectionProps {
  code: string;
  frsPortfolio?: readonly HeldStock[];
  wsPortfolio?: readonly HeldStock[];
  rodizoPortfolios?: readonly HeldAtPartner[];
}

type AccountKind = 'frs' | 'ws' | 'rodizo';

const TabContent = ({ type, stock }: { type: AccountKind; stock: HeldStock }) => {
  const { explain, explanation } = useExplanation();
  // The broker's account holds whole shares.
  const write = (quantity: Figure) =>
    type === 'ws' ? formatAmount(quantity) : formatStockQuantity(quantity, true, 2);
  const { total_current_value, total_growth } = stock.price_data ?? {};
  return (
    <>
      <Holding
        quantityLabel={tx(`stock.stock_detail.holding_section.${type}_qty`)}
        sellable={write(stock.sellable_quantity)}
        total={write(stock.quantity)}
        value={total_current_value}
        averagePrice={stock.average_price}
        growth={total_growth?.growth_amount}
        growthRate={total_growth?.growth_rate}
        onExplain={() =>
          explain(
            'stock.stock_detail.holding_section.quantity_label',
            `stock.stock_detail.holding_section.${type === 'frs' ? 'frs' : 'ws'}_sellable_description`,
          )
        }
      />
      {explanation}
    </>
  );
};

/** High enough for the four lines of a page. */
const PAGE = 168;

/** What the customer holds of a stock, account by account. */
export const STHoldingStockSection = ({
  code,
  frsPortfolio = [],
  wsPortfolio = [],
  rodizoPortfolios = [],
}: STHoldingStockSectionProps) => {
  const isBrokerHidden = useAppSelector(({ stock }) => !!stock.disabledStockFeatures.disableACBS);
  /** Only what shows here: orders go on to the account that was chosen for them. */
  const [chosen, setChosen] = useState<string>();
  const own = code.toUpperCase();
  const tabs: { key: string; title: string; page: ReactNode }[] = [];
  const addTab = (key: string, type: AccountKind, stocks: readonly HeldStock[], kind: string = type) => {
    const stock = stocks.find((held) => held.code?.toUpperCase() === own);
    if (!stock) return;
    const title = `stock.stock_detail.holding_section.${kind}`;
    tabs.push({ key, title, page: <TabContent key={key} type={type} stock={stock} /> });
  };
  for (const { sub_account_no, sub_account_type, stocks } of rodizoPortfolios)
    addTab(sub_account_no, 'rodizo', stocks, `rodizo_${sub_account_type}`);
  addTab('frs', 'frs', frsPortfolio);
  if (!isBrokerHidden) addTab('ws', 'ws', wsPortfolio);

  if (tabs.length < 2) return tabs[0]?.page ?? null;
  // An account that no longer holds the stock takes its tab along.
  const index = Math.max(
    0,
    tabs.findIndex(({ key }) => key === chosen),
  );
  const choose = (position: number) => setChosen(tabs[position]?.key);
  return (
    <Box>
      <STTabbar scrollable marginFirstItem={false} routes={tabs} currentIndex={index} onPress={choose} />
      <Box height={PAGE}>
        <SwipePages index={index} onChangeIndex={choose}>
          {tabs.map(({ page }) => page)}
        </SwipePages>
      </Box>
    </Box>
  );
};
