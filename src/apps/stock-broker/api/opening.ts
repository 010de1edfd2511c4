import type { EKYCStatus } from '@/core/constants/stock';
import { tellWS, wsGraphql, type ApiError } from '@/core/graphql';
import { store } from '@/core/state';
import { fetchWS } from '@/core/stock';

const CREATE_WS_ACCOUNT = wsGraphql(`
  mutation CreateStockAccount($input: CreateStockAccountInput) {
    create_stock_account(input: $input) { status is_blocked error_message }
  }
`);

const WS_UPDATE_ACCOUNT_STATUS = wsGraphql(`
  mutation ($ekyc_status: String) {
    update_stock_account(input: { ekyc_status: $ekyc_status }) { status }
  }
`);

const WS_UPDATE_EKYC_ID = wsGraphql(`
  mutation ($ekyc_id: String, $auth_signed_status: String) {
    update_stock_account(input: { ekyc_id: $ekyc_id, auth_signed_status: $auth_signed_status }) { status }
  }
`);

const MUTATION_UPDATE_IS_FIRST_APPROVAL_VISIT_FLAG = wsGraphql(`
  mutation ($is_first_approval_visit: Boolean) {
    update_stock_account(input: { is_first_approval_visit: $is_first_approval_visit }) { status }
  }
`);

// Nobody waits for these: the broker knows by itself how far the customer has come.

/** Tells the broker who is about to come to its page. */
export const requestBrokerAccount = () => void tellWS(CREATE_WS_ACCOUNT, {});

interface Report {
  customerId?: string | null;
  tell: () => Promise<{ error?: ApiError }>;
  isHeard: Promise<boolean>;
  tries: number;
}

/** After that the customer goes by what the broker has decided, whatever becomes of the report. */
const MOST_TRIES = 5;

/** What the app has seen last on the broker's pages. */
let last: Report | undefined;

/** A refusal is an answer, too. */
const isAnswered = async (answer: ReturnType<Report['tell']>) => {
  const { error } = await answer;
  return !error || !!error.graphQLErrors;
};

const report = (tell: Report['tell']) => {
  const isHeard = isAnswered(tell());
  last = { customerId: store.getState().user?.id, tell, isHeard, tries: 1 };
  return isHeard;
};

/**
 * Whether the server has heard of what the customer has done last on the broker's pages: before that it may tell of an
 * earlier state. What got lost is told again.
 */
export const isReportHeard = async () => {
  const told = last;
  if (!told || told.customerId !== store.getState().user?.id || (await told.isHeard)) return true;
  told.isHeard = isAnswered(told.tell());
  told.tries += 1;
  return (await told.isHeard) || told.tries > MOST_TRIES;
};

export const reportSignature = (ekyc_id: string) =>
  void report(() => tellWS(WS_UPDATE_EKYC_ID, { ekyc_id, auth_signed_status: 'success' }));

export const reportFirstVisit = () =>
  void tellWS(MUTATION_UPDATE_IS_FIRST_APPROVAL_VISIT_FLAG, { is_first_approval_visit: false });

const reportCheck = async (ekyc_status: EKYCStatus) => {
  await report(() => tellWS(WS_UPDATE_ACCOUNT_STATUS, { ekyc_status }));
  await fetchWS();
};
const startReport = (status: EKYCStatus) => void reportCheck(status);

/** Reports how the broker's identity check has ended, as far as the app can see it. */
export const useWSUpdateAccountStatus = () => startReport;
