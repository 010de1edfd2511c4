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
  screen_error: {
    title: 'This screen could not be opened',
    body: 'Please check your connection and try again.',
  },
} satisfies Translated<typeof vi>;
