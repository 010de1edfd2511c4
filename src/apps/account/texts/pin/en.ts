import type { Translated } from '@/core/texts';
import { newContact } from '../en/newContact';
import type vi from './vi';

export default {
  ...newContact,
  common: { phone: 'Phone number', email: 'Email' },
  create_pin_code: {
    title: 'Create your PIN',
    subtitle: 'Your PIN protects your account and transactions.',
    subtitle_confirm: 'Enter the PIN again to confirm it.',
    error_confirm_pin_incorrect: 'The two PINs do not match. Please enter it again.',
    error_create_pin_failed: 'Your PIN could not be created. Enter it again to retry.',
    created: 'Your PIN is set',
    created_but_not_entered: 'Your account could not be opened yet. Check your connection and try again.',
  },
  forgot_pin_code: {
    title: 'Forgot your PIN',
    subtitle: 'Choose where to receive a verification code to set a new PIN.',
    label_button: 'Send me a code',
  },
  forgot_pin_code_otp: {
    error_verify_phone: 'The code sent to your phone number is wrong or has expired.',
    error_verify_email: 'The code sent to your email is wrong or has expired.',
  },
  forgot_pin_code_reset: {
    title: 'Set a new PIN',
    header: 'Enter your new PIN.',
    header_confirm_pin: 'Enter the new PIN again to confirm it.',
    error_confirm_pin_incorrect: 'The two PINs do not match. Please enter it again.',
    error_reset_failed: 'Your PIN could not be set. Enter it again, or go back for a new code.',
  },
  update_pin_code: {
    header: 'Change your PIN',
    input_current_pin: 'Enter your current PIN',
    input_new_pin: 'Enter your new PIN',
    confirm_new_pin: 'Enter the new PIN again',
    error_duplicate_pin: 'Your new PIN must differ from the current one.',
    error_confirm_pin: 'The two PINs do not match. Please enter it again.',
    error_update_failed: 'Your PIN could not be changed. Please try again.',
  },
  update_pin_code_success: {
    header: 'Change your PIN',
    title: 'Your PIN has been changed',
    subtitle: 'From now on, open the app and confirm transactions with your new PIN.',
    label_button: 'Back to home',
  },
  force_update_pin_code: {
    title: 'Upgrade to a 6-digit PIN',
    description:
      'A 6-digit PIN is harder to guess and protects your money better. The upgrade takes only a minute.',
    continue: 'Continue',
    input_your_current_pin: 'Enter your current 4-digit PIN',
    input_new_pin: 'Enter your new PIN',
    input_confirm_new_pin: 'Enter the new PIN again',
    incorrect_re_input: 'The two PINs do not match. Please enter it again.',
    upgrade_pin_code_success: 'Your PIN has been upgraded',
  },
} satisfies Translated<typeof vi>;
