import { appGraphql, client } from '../graphql';
import { store } from '../state';
import { updatePortfolio, type Portfolio } from '../state/slices/portfolio';
import { showApiError } from '../toast';

const GET_PORTFOLIO = appGraphql(`
  query {
    portfolio(input: { get_performance: false }) {
      certificate_of_deposit_balance
      certificate_of_deposit_temp_interest
      real_estate_balance
      real_estate_interest
      mf_balance
      mf_profit
      stock_total_balance
      stock_total_growth
    }
  }
`);

const GET_SAVINGS = appGraphql(`
  query {
    portfolioSavingsV2(input: {}) {
      savings {
        totalBalance
        interestAmount
      }
      termSavings {
        totalBalance
        interestAmount
      }
      groupSavings {
        totalBalance
        interestAmount
      }
    }
  }
`);

const keep = (portfolio: Portfolio) => store.dispatch(updatePortfolio(portfolio));

/** Loads balances into the store; after a failure these stay as they were, and the answer is null. */
const load = async (
  read: () => Promise<Portfolio>,
  tell: (error: unknown) => void = showApiError,
): Promise<Portfolio | null> => {
  try {
    const portfolio = await read();
    keep(portfolio);
    return portfolio;
  } catch (error) {
    tell(error);
    return null;
  }
};

const readBasicPortfolio = async (): Promise<Portfolio> => {
  const { data } = await client.query({ query: GET_PORTFOLIO });
  if (!data) throw new Error('no portfolio in the answer');
  // The server answers null for a product that the customer doesn't hold, or for all of them: what fails rejects.
  const { portfolio } = data;
  return {
    certificate_of_deposit_balance: portfolio?.certificate_of_deposit_balance ?? 0,
    certificate_of_deposit_temp_interest: portfolio?.certificate_of_deposit_temp_interest ?? 0,
    real_estate_balance: portfolio?.real_estate_balance ?? 0,
    real_estate_interest: portfolio?.real_estate_interest ?? 0,
    mf_balance: portfolio?.mf_balance ?? 0,
    mf_profit: portfolio?.mf_profit ?? 0,
    stock_total_balance: portfolio?.stock_total_balance ?? 0,
    stock_total_growth: portfolio?.stock_total_growth ?? 0,
  };
};

const readSavings = async (): Promise<Portfolio> => {
  const { data } = await client.query({ query: GET_SAVINGS });
  if (!data) throw new Error('no savings in the answer');
  // Whoever has no savings may get null for all of them: what fails rejects.
  const { savings, termSavings, groupSavings } = data.portfolioSavingsV2 ?? {};
  return {
    savings_balance: savings?.totalBalance ?? 0,
    savings_temp_interest: savings?.interestAmount ?? 0,
    term_savings_balance: termSavings?.totalBalance ?? 0,
    term_savings_interest: termSavings?.interestAmount ?? 0,
    group_savings_balance: groupSavings?.totalBalance ?? 0,
    group_savings_interest: groupSavings?.interestAmount ?? 0,
  };
};

const silently = () => undefined;

/** Loads the balances of the savings products alone. */
export const getSavingPortfolio = () => load(readSavings);

/** The same for `useWhile`: nobody has asked for that, so a failure isn't told. */
export const renewSavingPortfolio = () => load(readSavings, silently);

const getBasicPortfolio = () => load(readBasicPortfolio);

/** Loads what no load has brought yet. The customer sees that it is missing, and isn't told once more. */
export const readMissingBalances = async () => {
  const { term_savings_balance, stock_total_balance } = store.getState().portfolio ?? {};
  if (typeof term_savings_balance !== 'number') await load(readSavings, silently);
  if (typeof stock_total_balance !== 'number') await load(readBasicPortfolio, silently);
};

/** Loads the balances of every product. A part that fails is missing in the answer. */
export const initPortfolio = async (): Promise<Portfolio> => {
  keep({ loading_portfolio: true });
  const savings = await getSavingPortfolio();
  const others = await getBasicPortfolio();
  keep({ loading_portfolio: false });
  return { ...savings, ...others };
};
