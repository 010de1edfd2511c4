import type { Translated } from '.';
import type vi from './vi';

export default {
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
