import { frsGraphql, tellFRS } from '../graphql';

const SEND_PHONE_OTP = frsGraphql(`
  mutation send_phone_otp {
    send_phone_otp { status message phone }
  }
`);

/** Sends the code that releases an order at the broker, or cancels one; rejects when it can't be sent. */
export const requestBrokerCode = async () => {
  const { error } = await tellFRS(SEND_PHONE_OTP, {});
  if (error) throw error;
};
