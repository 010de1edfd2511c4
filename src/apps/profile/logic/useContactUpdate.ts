import { useSending } from '@/core/hooks';
import { partnerStepOf, type PartnerIntegrationStep } from '@/core/kyc';
import { navigate } from '@/core/navigation';
import { store, updateUserInfo, useAppDispatch } from '@/core/state';
import { useLogUpdateProfileSuccess } from '@/core/tracking';
import { useUpdateContact } from '../api/contact';

const STEPS = { phone: 'PHONE', email: 'EMAIL' } as const;

/**
 * Sends a new phone number or e-mail address, and goes on: to the code that verifies it, or to the next step
 * of the partner's account opening that asked for it.
 */
export const useContactUpdate = (kind: keyof typeof STEPS, step?: PartnerIntegrationStep) => {
  const dispatch = useAppDispatch();
  const updateContact = useUpdateContact();
  const logUpdateProfileSuccess = useLogUpdateProfileSuccess();

  return useSending(async (input: string) => {
    const { data } = await updateContact({ variables: { [kind]: input } });
    if (!data) return;
    // The server keeps a verified one until the new one is verified, too.
    if (!store.getState().user?.[`verified_${kind}`])
      dispatch(updateUserInfo({ [kind]: input, [`verified_${kind}`]: false }));

    const finishStep = partnerStepOf(step, STEPS[kind]);
    if (!finishStep) {
      const flow = kind === 'phone' && step?.partnerCode === 'rodizo' ? 'rodizo' : undefined;
      return () => navigate('UpdateInfoInputOTPScreen', { type: kind, input, ...(flow && { flow }) });
    }
    if (step?.partnerCode === 'dc') {
      logUpdateProfileSuccess({ info: kind, partner: 'dc' });
      if (!data.update_my_contact?.id) return;
    }
    return finishStep();
  });
};
