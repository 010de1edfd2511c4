import { appGraphql, sentOnce, useWMutation } from '@/core/graphql';
import { showFailure } from '@/core/toast';

const UPDATE_CONTACT = appGraphql(`
  mutation ($phone: String, $email: String) {
    update_my_contact(input: { phone: $phone, email: $email }) {
      id
      verified_phone
      phone
    }
  }
`);

const UPDATE_PHONE = appGraphql(`
  mutation ($phone: String, $token: String) {
    update_my_phone(input: { phone: $phone, token: $token }) {
      id
      verified_phone
      phone
    }
  }
`);

const UPDATE_EMAIL = appGraphql(`
  mutation ($old_email: String, $new_email: String, $otp: String) {
    update_my_email(input: { old_email: $old_email, new_email: $new_email, pin_code: $otp }) {
      id
      verified_email
      email
    }
  }
`);

/** Keeps a new number or address, which is not verified yet. */
export const useUpdateContact = () => useWMutation(UPDATE_CONTACT, { onError: showFailure })[0];

/** A code is used up by the first try. Whoever repeats it after a lost answer gets that answer. */
const byCode = () => ({ onError: showFailure, context: sentOnce({ beside: ['otp'] }) });

/** Verifies a number by the code that was sent to it. */
export const useUpdatePhone = () => useWMutation(UPDATE_PHONE, byCode())[0];

export const useUpdateEmail = () => useWMutation(UPDATE_EMAIL, byCode())[0];
