// What the account opening asks of the partner.
import { askStock, stockGraphql } from '@/core/graphql';
import { partnerId } from '@/core/funds';

export const UPDATE_MF_PARTNER_INTEGRATION_STEPS = stockGraphql(`
  mutation mf_partner_integration_step_user($args: [MfPartnerIntegrationStepUserArgument!]!) {
    mf_partner_integration_step_user(args: $args) {
      status
      error_message
      integration_user_steps {
        id
        created_at
        updated_at
        user_id
        status
        payload
      }
    }
  }
`);

const UPLOAD_MF_LIVE_SELFIE_URL = stockGraphql(`
  query mf_live_selfie_upload_url($partner_id: ID) {
    mf_live_selfie_upload_url(partner_id: $partner_id)
  }
`);

/** A one-time address for the selfie; nothing when there is none. */
export const uploadMFLiveSelfieUrl = async () => {
  const { data } = await askStock(UPLOAD_MF_LIVE_SELFIE_URL, {
    variables: { partner_id: await partnerId() },
  });
  return data?.mf_live_selfie_upload_url ?? undefined;
};

export const REGISTER_PARTNER_TRADING_ACCOUNT = stockGraphql(`
  mutation mf_register_partner_trading_account($input: MfRegisterPartnerTradingAccountInput!) {
    mf_register_partner_trading_account(input: $input) {
      status
      error_message
      mfPartnerUserDc {
        id
        status
        register_action
        rejected_reason
      }
    }
  }
`);

export const SIGN_USER_DC_CONTRACT = stockGraphql(`
  mutation mf_dc_esign_partner_contract {
    mf_dc_esign_partner_contract {
      status
      error_message
    }
  }
`);

export const DC_CONFIRM_OTP = stockGraphql(`
  mutation mf_dc_confirm_otp($otp: String) {
    mf_dc_confirm_otp(otp: $otp) {
      status
      error_message
    }
  }
`);
