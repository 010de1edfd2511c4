import { useSending } from '@/core/hooks';
import { getInsurancePolicyExtractInsurer, readMissingPlans } from '@/core/insurance';
import { replaceSteps } from '@/core/navigation';
import { store } from '@/core/state';
import { t } from '@/core/texts';
import { showError } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { answerInTime } from '@/core/utils';
import { getExtraDataByCode, type InsurancePolicy } from '../../api/policies';
import { PURCHASE_STEPS } from '../../logic/steps';
import { usePrepareDataForRenew } from '../../logic/usePrepareDataForRenew';

/** The offer by which the policy was bought, as far as the phone knows what is sold. */
const findOffer = (policy?: InsurancePolicy) =>
  getInsurancePolicyExtractInsurer(store.getState().insurance.insuranceVehiclePolicyPlanMap).find(
    ({ id, insurerPlan }) => id === policy?.plan_id && insurerPlan.insurer_id === policy.insurer_id,
  );

/** Opens the purchase of the next year, filled in from the old policy. */
export const useRenewal = (policy?: InsurancePolicy) => {
  const logEvent = useLogEvent();
  const { prepareMotoDataForRenew, prepareAutoDataForRenew } = usePrepareDataForRenew(policy);
  const [renew, isPreparing] = useSending(async () => {
    logEvent('insurance_click_renew', { from_screen: 'ISUserPolicyDetail' });
    const areKnown = !!findOffer(policy) || (await answerInTime(readMissingPlans));
    const insurancePlan = findOffer(policy);
    if (!insurancePlan) {
      const reason = areKnown ? 'error_message.plan_not_on_sale' : 'user_policy_screen.renewal_unread';
      return showError(t(`insurance.${reason}`));
    }
    const isMotorbike = !!getExtraDataByCode(policy?.extra_info_list, 'VEHICLE_INSURANCE_MOTOR_TYPE');
    let fillForm: (() => void) | undefined;
    try {
      fillForm = await (isMotorbike ? prepareMotoDataForRenew() : prepareAutoDataForRenew());
    } catch {
      return showError(t('insurance.user_policy_screen.renewal_unread'));
    }
    return () => {
      fillForm?.();
      // A form that is still open would keep what was typed there.
      replaceSteps(PURCHASE_STEPS, isMotorbike ? 'ISMotorInputScreen' : 'ISAutoInputScreen', {
        insurancePlan,
        type: 'renew',
      });
    };
  });
  return { renew, isPreparing };
};
