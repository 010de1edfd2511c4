import { showError } from '@/core/toast';
import i18n, { tx } from '@/core/texts';

export { outcomeOf } from '@/core/graphql';

const showText = (...keys: string[]) => showError(tx(keys.find((key) => i18n.exists(key)) ?? 'common.error'));

/** Shows what the partner refuses; a code that has no text reads as any other failure. */
export const showKafiError = (code: string) => showText(`sa_kafi_error.${code}`);

/** Shows a refusal of a one-time code, which is a text's key itself. */
export const showCodeError = (code: string) => showText(code, `sa_kafi_error.${code}`);
