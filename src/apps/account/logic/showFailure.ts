import type { ApiError } from '@/core/graphql';
import { t } from '@/core/texts';
import { showApiError, showError } from '@/core/toast';

/** How high a toast stands on a screen with a number pad: below, it would take the touches of the keys. */
export const ABOVE_PAD = 300;

/** Says what the server refused, or that the call did not get through. */
export const showFailure = (error: ApiError, offset?: number) =>
  error.graphQLErrors ? showApiError(error, offset) : showError(t('common.error'), offset);
