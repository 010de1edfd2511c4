import type { Translated } from '.';
import type vi from './vi';

export default {
  duplicate_request_id: 'This request was sent already. Please check your history before trying again.',
  invalid_password: 'Wrong account or password.',
  invalid_phone: 'This phone number is not valid. Please check it.',
  invalid_re_login_token: 'This sign-in request has expired. Please sign in again.',
  invalid_refresh_token: 'Your session has expired. Please sign in again.',
  invalid_request_signature: 'This request is not valid. Please update the app and try again.',
  invalid_social_code: 'Signing in with this account did not work. Please try again.',
  limit_device_register: 'No more accounts can be registered on this device.',
  multiple_active_sessions: 'This account is signed in on another device.',
  password_not_match: 'The two passwords differ.',
  password_too_short: 'A password needs at least 8 characters.',
  pin_code_blocked: 'Your PIN is locked. Please contact support to unlock it.',
  unauthorized: 'Please sign in to continue.',
  user_not_found: 'There is no account with these details.',
  amount_too_large: 'The amount is above the maximum. Please enter a smaller one.',
  amount_too_small: 'The amount is below the minimum. Please enter a larger one.',
  balance_not_enough: 'Your balance is not enough for this transaction.',
  customer_not_found: 'This account could not be found.',
  invalid_reward_amount: 'This reward amount cannot be used.',
  kyc_required: 'Please verify your identity first.',
  order_cancelled: 'This order has been cancelled.',
  order_not_cancellable: 'This order can no longer be cancelled.',
  order_not_found: 'This order could not be found.',
  product_not_found: 'This product is no longer offered. Please choose another one.',
  reward_balance_not_enough: 'Your reward balance is not enough.',

  common: {
    error: 'Something went wrong. Please try again later.',
    retry: 'Try again',
    back: 'Back',
    close: 'Close',
    cancel: 'Cancel',
    confirm: 'Confirm',
    continue: 'Continue',
    detail: 'See details',
    duration: '{{months}} months',
    duration_day: '{{days}} days',
    interest_rate_per_year: '{{rate}}%/year',
    interest_rate_without_year: '{{rate}}%',
  },
  error_toast: {
    session_expired: 'Your session has expired. Please sign in again.',
  },
  format_money: {
    billion: '{{value}} billion',
    million: '{{value}} million',
    thousand: '{{value}} thousand',
  },
  not_built_yet: {
    title: 'Coming soon',
    body: 'We are still working on this feature. Please come back later.',
  },
  referer_from_deeplink: {
    not_apply_for_invested: 'Referral codes are for customers who have not invested yet.',
  },
  screen_error: {
    title: 'This screen could not be opened',
    body: 'Please check your connection and try again.',
  },
} satisfies Translated<typeof vi>;
