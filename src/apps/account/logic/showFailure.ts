import type { ApiError } from '@/core/graphql';
import { t } from '@/core/texts';
import { showApiError, showError } from '@/core/toast';

/** Says what the server refused, or that the call did not get through. */
export const showFailure = (error: ApiError) =>
  error.graphQLErrors ? showApiError(error) : showError(t('common.error'));
