import type { ApiError } from '../graphql/errors';
import { t } from '../texts';
import { showError } from '../toast';

const NO_ACCOUNT = 'acbs_account_not_found';

/** Says that the broker has answered nothing, or has no account of this customer. */
const handleWSError = (error?: unknown) => {
  const [first] = (error as ApiError | undefined)?.graphQLErrors ?? [];
  const isMissing = first?.message.startsWith(NO_ACCOUNT);
  showError(
    t(
      isMissing
        ? 'stock.portfolio_proportion_tab.acbs_account_not_found'
        : 'stock.portfolio_proportion_tab.default_abcs_error',
    ),
  );
};

export const useWSError = () => ({ handleWSError });
