// The totals are sums of several answers, any of which may be late or missing.
import { initFundPartner } from '../funds';
import { isFundPartnerUnread } from '../funds/access';
import { initPartnerSavings, getSavingsKafiAccountInfo, kafiHoldingOf } from '../partner-savings';
import { store, useAppSelector, type RootState } from '../state';
import { updatePortfolio } from '../state/slices/portfolio';
import { answerInTime, readStateOf } from '../utils';
import { readMissingBalances } from './balances';
import { areFundsAtPartnerKnown } from './totals';

/** Loads what the partners know of the customer after a sign-in. The totals leave out a late one, and say so. */
export const initPartners = async () => {
  store.dispatch(updatePortfolio({ loading_partners: true }));
  await answerInTime<unknown>(() => Promise.all([initPartnerSavings(), initFundPartner()]));
  store.dispatch(updatePortfolio({ loading_partners: false }));
};

const isKnown = (amount?: number | null) => amount !== undefined && amount !== null;

/** Whether both of our own answers have arrived at least once. */
const areBalancesKnown = ({ portfolio }: RootState) =>
  isKnown(portfolio?.term_savings_balance) && isKnown(portfolio?.stock_total_balance);

const isKafiKnown = (state: RootState) => kafiHoldingOf(state) !== undefined;

/**
 * How far the totals are known. Older amounts stand while they are read anew, and when that fails. Without our own
 * answers there is no total; partners that don't answer are left out of it, and `without` names them.
 */
export const useTotalsState = () => {
  const own = useAppSelector((state) =>
    readStateOf(areBalancesKnown(state) || undefined, Boolean(state.portfolio?.loading_portfolio)),
  );
  const areFundsKnown = useAppSelector(areFundsAtPartnerKnown);
  const areSavingsKnown = useAppSelector(isKafiKnown);
  const isAwaited = useAppSelector(({ portfolio }) => Boolean(portfolio?.loading_partners));
  if (own !== 'read' || (areFundsKnown && areSavingsKnown)) return { state: own };
  if (isAwaited) return { state: 'loading' as const };
  const without = areFundsKnown ? 'savings' : areSavingsKnown ? 'funds' : 'both';
  return { state: own, without } as const;
};

/** Asks again for what the totals still lack, and for what is offered, without a word when that fails. */
export const readMissing = async () => {
  const state = store.getState();
  const areFundsUnread = !areFundsAtPartnerKnown(state) || isFundPartnerUnread(state);
  await Promise.all([
    !areBalancesKnown(state) && readMissingBalances(),
    areFundsUnread && answerInTime(initFundPartner),
    !isKafiKnown(state) && answerInTime<unknown>(() => getSavingsKafiAccountInfo({ withPortfolio: true })),
  ]);
};
