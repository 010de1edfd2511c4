import { stockGraphql, tellStock } from '@/core/graphql';

const RODIZO_REQUEST_SEND_OTP = stockGraphql(`
  mutation st_partner_send_otp($phone: String!) {
    st_partner_send_otp(input: { phone: $phone }) {
      status
      error_message
      trans_id
    }
  }
`);

const RODIZO_VERIFY_OTP = stockGraphql(`
  mutation st_partner_verify_otp($otp: String!, $trans_id: String!) {
    st_partner_verify_otp(input: { otp: $otp, trans_id: $trans_id }) {
      status
      error_message
    }
  }
`);

/** Answers what names the code, or why none was sent. */
export const sendLoginCode = async (phone: string) => {
  const { data } = await tellStock(RODIZO_REQUEST_SEND_OTP, { phone });
  const { trans_id: id, error_message: refusal } = data?.st_partner_send_otp ?? {};
  return { id, refusal };
};

/** Answers whether the code was right; a failure names what went wrong. */
export const verifyLoginCode = async (otp: string, trans_id: string) => {
  const { data, error } = await tellStock(RODIZO_VERIFY_OTP, { otp, trans_id });
  return { isRight: data?.st_partner_verify_otp?.status === 'success', error };
};
