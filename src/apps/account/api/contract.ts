import { appGraphql } from '@/core/graphql';

/** Writes the customer's contract as a PDF document. */
export const GET_USER_REVIEW_CONTRACT = appGraphql(`
  mutation generate_savings_contract_preview {
    generate_savings_contract_preview {
      url
    }
  }
`);

export const UPDATE_USER_CONTRACT = appGraphql(`
  mutation update_user($confirm_contract: Boolean) {
    update_user(input: { confirm_contract: $confirm_contract }) {
      id
    }
  }
`);
