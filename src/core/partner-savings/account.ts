import { askStock, stockGraphql, type DocumentOf } from '../graphql';
import { store, useAppSelector, type RootState } from '../state';
import {
  updateKafiAccount,
  updateKafiAccountBalance,
  type SavingsAccount,
} from '../state/slices/savingKafiPartner';
import { partnerId } from './partner';

export const SavingsKafiAccountStatus = {
  /** Waits for the customer's code, or for the partner's decision. */
  PROCESSING: 'PROCESSING',
  APPROVED: 'APPROVED',
  REJECTED: 'REJECTED',
  BLOCKED: 'BLOCKED',
} as const;
export type SavingsKafiAccountStatus = keyof typeof SavingsKafiAccountStatus;

const ACCOUNT_FIELDS = `
  id
  created_at
  updated_at
  rejected_reason
  status
  virtual_account_number
  virtual_account_bank_code
`;

const GET_SAVINGS_ACCOUNT_INFO = stockGraphql(`
  query savings_account($partner_id: ID!) {
    savings_account(partner_id: $partner_id) {
      ... on SavingsAccount { ${ACCOUNT_FIELDS} }
      ... on SavingsAccountNotFoundError { error_message }
    }
  }
`);

const GET_SAVINGS_ACCOUNT_WITH_PORTFOLIO_INFO = stockGraphql(`
  query savings_account($partner_id: ID!) {
    savings_account(partner_id: $partner_id) {
      ... on SavingsAccount { ${ACCOUNT_FIELDS} portfolio { total_amount total_profit } }
      ... on SavingsAccountNotFoundError { error_message }
    }
  }
`);

const GET_SAVINGS_ACCOUNT_BALANCE = stockGraphql(`
  query savings_account($partner_id: ID!) {
    savings_account(partner_id: $partner_id) {
      ... on SavingsAccount { ${ACCOUNT_FIELDS} balance }
      ... on SavingsAccountNotFoundError { error_message }
    }
  }
`);

type AccountDocument = DocumentOf<
  'Stock',
  { savings_account: SavingsAccount | null },
  { partner_id: string }
>;

const readAccount = async (document: AccountDocument): Promise<SavingsAccount | undefined> => {
  const partner_id = await partnerId();
  if (!partner_id) return undefined;
  const { data } = await askStock(document, { variables: { partner_id } });
  return data?.savings_account ?? undefined;
};

/**
 * Reads the customer's account at the partner into the store, with its totals when they are asked for. A customer
 * without one gets a record without a status, a failure nothing.
 */
export const getSavingsKafiAccountInfo = async ({ withPortfolio = false } = {}) => {
  const kafiAccount = await readAccount(
    withPortfolio ? GET_SAVINGS_ACCOUNT_WITH_PORTFOLIO_INFO : GET_SAVINGS_ACCOUNT_INFO,
  );
  if (kafiAccount) store.dispatch(updateKafiAccount({ kafiAccount }));
  return kafiAccount;
};

/** Reads into the store what lies in the account and is in no contract yet; nothing when that fails. */
export const getSavingsAccountBalance = async () => {
  const account = await readAccount(GET_SAVINGS_ACCOUNT_BALANCE);
  // This answer may come first: without an account the balance would have no place.
  if (account && !store.getState().savingKafiPartner.kafiAccount)
    store.dispatch(updateKafiAccount({ kafiAccount: account }));
  store.dispatch(updateKafiAccountBalance({ balance: account?.balance }));
  return account && (account.balance ?? 0);
};

export const useIsKafiAccountApproved = () =>
  useAppSelector(
    ({ savingKafiPartner }) => savingKafiPartner.kafiAccount?.status === SavingsKafiAccountStatus.APPROVED,
  );

/** The partner tells null of an account that isn't open yet: nothing lies there. */
const areTotalsKnown = ({ savingKafiPartner: { kafiAccount } }: RootState) =>
  Boolean(kafiAccount && (kafiAccount.portfolio !== undefined || !kafiAccount.id));

/**
 * What the customer holds at the partner, in dong; undefined until it is known. Whoever can't have anything there has 0.
 */
export const kafiHoldingOf = (state: RootState) => {
  const { hiddenFeatureFlag, totalAvailableAmount } = state.savingKafiPartner;
  return hiddenFeatureFlag || areTotalsKnown(state) ? totalAvailableAmount : undefined;
};

/**
 * What the customer holds at the partner and what it has earned, in dong; nothing until it is known. Whoever has no account
 * there holds 0.
 */
export const useKafiTotals = () => {
  const isKnown = useAppSelector(areTotalsKnown);
  const total = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.totalAvailableAmount);
  const profit = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.totalEstimatedProfit);
  return isKnown ? { total, profit } : {};
};
