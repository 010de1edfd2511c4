import { sendOnce, type IsNew, type Once, type PartnerOutcome, type SentOnce } from '@/core/graphql';
import { showError } from '@/core/toast';
import i18n, { tx } from '@/core/texts';

export { outcomeOf } from '@/core/graphql';

const showText = (...keys: string[]) => showError(tx(keys.find((key) => i18n.exists(key)) ?? 'common.error'));

/** Shows what the partner refuses; a code that has no text reads as any other failure. */
export const showKafiError = (code: string) => showText(`sa_kafi_error.${code}`);

/** Shows a refusal of a one-time code, which is a text's key itself. */
export const showCodeError = (code: string) => showText(code, `sa_kafi_error.${code}`);

/** Has the partner do something once. After a lost answer it is looked for, and what is found counts as done. */
export const tellOnce = async <Done>(
  send: (context: SentOnce) => Promise<PartnerOutcome<Done>>,
  find: (isNew: IsNew) => Promise<Done | undefined>,
  idOf: (done: Done) => string | undefined,
  once?: Omit<Once<Done>, 'idsOf'>,
): Promise<PartnerOutcome<Done>> => {
  const { answer } = await sendOnce<PartnerOutcome<Done>>(
    async (context) => {
      const outcome = await send(context);
      return outcome.kind === 'unclear' ? undefined : outcome;
    },
    async (isNew) => {
      const reply = await find(isNew);
      return reply && { kind: 'done', reply };
    },
    { ...once, idsOf: (outcome) => [outcome.kind === 'done' ? idOf(outcome.reply) : undefined] },
  );
  return answer ?? { kind: 'unclear' };
};
