import type { EKYCStatus } from '@/core/constants/stock';
import { tellWS, wsGraphql } from '@/core/graphql';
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

export const reportSignature = (ekyc_id: string) =>
  void tellWS(WS_UPDATE_EKYC_ID, { ekyc_id, auth_signed_status: 'success' });

export const reportFirstVisit = () =>
  void tellWS(MUTATION_UPDATE_IS_FIRST_APPROVAL_VISIT_FLAG, { is_first_approval_visit: false });

const reportCheck = async (ekyc_status: EKYCStatus) => {
  await tellWS(WS_UPDATE_ACCOUNT_STATUS, { ekyc_status });
  await fetchWS();
};
const startReport = (status: EKYCStatus) => void reportCheck(status);

/** Reports how the broker's identity check has ended, as far as the app can see it. */
export const useWSUpdateAccountStatus = () => startReport;
