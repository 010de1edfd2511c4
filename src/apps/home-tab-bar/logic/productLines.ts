import { fundPartnerBalance } from '@/core/portfolio';
import type { PortfolioState } from '@/core/state/slices/portfolio';
import type { MfPartnerUserPortfolio } from '@/core/state/slices/dcAccount';
import type { TextKey } from '@/core/texts';
import { fromCDN } from '@/core/utils';

export type LineType = 'reward' | 'sa' | 'mf' | 'st' | 're' | 'is' | 'kafi_wealth';

/** What the customer holds of one product. */
export interface ProductLine {
  type: LineType;
  title: TextKey;
  icon: string;
  /** In dong; nothing until it is known. Insurance has none. */
  amount?: number;
  /** Shown, but it leads nowhere. */
  disabled?: boolean;
}

export interface Holdings {
  portfolio: PortfolioState;
  rewardBalance: number;
  /** At the fund partner; nothing until it is known. */
  fundHoldings?: readonly MfPartnerUserPortfolio[];
  /** Nothing until it is known. */
  partnerSavings?: number;
  /** In the broker account, cash included. */
  brokerBalance: number;
  /** Active insurance policies; nothing until it is known. */
  policies?: number;
}

/** Which products this customer can see. */
export interface ProductAccess {
  groupSavings: boolean;
  funds: boolean;
  stocks: boolean;
  /** Stocks are being given up here: the line stays while there is something in it. */
  withdrawnStocks: boolean;
  realEstate: boolean;
  partnerSavings: boolean;
}

type Amount = number | null | undefined;

/** Nothing while one of them isn't known. */
const sum = (...amounts: Amount[]) =>
  amounts.reduce<number | undefined>(
    (total, amount) => (total === undefined || typeof amount !== 'number' ? undefined : total + amount),
    0,
  );

const picture = (file: string) => fromCDN(`static/mavelo-apps-v2/home/mavelo-product/${file}.png`);

const savingsLine = (
  { portfolio }: Holdings,
  { groupSavings }: ProductAccess,
  icon = 'sa_1',
): ProductLine => ({
  type: 'sa',
  title: 'portfolio.saving',
  icon: picture(icon),
  amount: sum(
    portfolio?.savings_balance,
    portfolio?.term_savings_balance,
    groupSavings ? portfolio?.group_savings_balance : 0,
  ),
});

const stockLine = ({ portfolio }: Holdings, { withdrawnStocks }: ProductAccess): ProductLine => ({
  type: 'st',
  title: withdrawnStocks ? 'portfolio.stock_only_support_android' : 'portfolio.stock',
  icon: picture('st_1'),
  amount: portfolio?.stock_total_balance ?? undefined,
  disabled: withdrawnStocks,
});

const hasStocks = ({ portfolio, brokerBalance }: Holdings) =>
  brokerBalance > 0 || (portfolio?.stock_total_balance ?? 0) > 0;

/** One line a product, in the order in which the portfolio tab shows them. */
export const productLines = (holdings: Holdings, access: ProductAccess): ProductLine[] => {
  const { portfolio, rewardBalance, fundHoldings, partnerSavings } = holdings;
  const isShown: Partial<Record<LineType, boolean>> = {
    mf: access.funds,
    st: access.stocks && (!access.withdrawnStocks || hasStocks(holdings)),
    re: access.realEstate,
    kafi_wealth: access.partnerSavings,
  };
  const lines: ProductLine[] = [
    { type: 'reward', title: 'portfolio.reward', icon: picture('rw_1'), amount: rewardBalance },
    savingsLine(holdings, access),
    {
      type: 'mf',
      title: 'portfolio.mutual_fund',
      icon: picture('mf_1'),
      amount: sum(portfolio?.mf_balance, fundHoldings && fundPartnerBalance(fundHoldings)),
    },
    stockLine(holdings, access),
    {
      type: 're',
      title: 'portfolio.real_estake',
      icon: picture('re_1'),
      amount: portfolio?.real_estate_balance ?? undefined,
    },
    { type: 'is', title: 'portfolio.insurance', icon: picture('is_2') },
    { type: 'kafi_wealth', title: 'portfolio.sc_lending_new', icon: picture('ka_2'), amount: partnerSavings },
  ];
  return lines.filter(({ type }) => isShown[type] ?? true);
};

/** Whether there is something in a line; nothing while nobody knows. What is held with us is known without the partner. */
export const isHeld = ({ portfolio, policies }: Holdings, { type, amount }: Partial<ProductLine> = {}) => {
  const withUs = type === 'mf' ? portfolio?.mf_balance : undefined;
  const known = type === 'is' ? policies : (amount ?? (withUs || undefined));
  return known === undefined ? undefined : known > 0;
};

/** Customers of a premium tier see their savings alone, and whatever else they have; `held` tells what isn't known now. */
export const premiumLines = (
  holdings: Holdings,
  access: ProductAccess,
  held: Partial<Record<LineType, boolean>> = {},
) => [
  savingsLine(holdings, access, 'sa_premium'),
  ...productLines(holdings, access).filter(
    (line) => line.type !== 'sa' && (isHeld(holdings, line) ?? held[line.type]),
  ),
];
