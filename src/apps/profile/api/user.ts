import { appGraphql } from '@/core/graphql';
import { BANK_INFO_FIELDS } from '@/core/user';

/** Everything that the profile shows of the customer. */
export const GET_USER_PROFILE_INFO = appGraphql(`
  query me {
    me {
      email
      verified_email
      phone
      verified_phone
      confirm_contract
      contract_signed_at
      documents {
        url
        created_at
      }
      kyc {
        status
        manual_review
      }
      bank_info {
        ${BANK_INFO_FIELDS}
      }
      location {
        address
        locality
        administrative_area
        sub_administrative_area
        postal_code
      }
    }
  }
`);

export const GET_USER_CONTRACT = appGraphql(`
  query me {
    me {
      contract_signed_at
      documents {
        url
        created_at
      }
    }
  }
`);

export const DELETE_ACCOUNT = appGraphql(`
  mutation {
    deactivate {
      id
    }
  }
`);

export const GET_HAS_PASSWORD = appGraphql(`
  query {
    me {
      phone
      has_password
    }
  }
`);

export const UPDATE_PASSWORD = appGraphql(`
  mutation ($old_password: String, $new_password: String, $confirm_password: String) {
    update_my_pw(
      input: {
        old_password: $old_password
        new_password: $new_password
        confirm_password: $confirm_password
      }
    ) {
      id
    }
  }
`);
