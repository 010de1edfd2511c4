import { getErrorData } from '@/core/stock';
import { showError, showFailure } from '@/core/toast';
import { textOfOrderError } from '@/libs/ui';

/** Tells why something with a theme did not work. The server refuses by an error, or by an answer with a `reason`. */
export const showRefusal = (
  error: unknown,
  reason: string | null | undefined = getErrorData(error).message,
) =>
  reason?.startsWith('tmt_')
    ? showError(textOfOrderError(reason, 'thematic_order_error'))
    : showFailure(error);
