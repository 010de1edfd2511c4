import { useSending } from '@/core/hooks';
import { useInsuranceVehiclePolicyPlans } from '@/core/insurance';
import { replaceSteps } from '@/core/navigation';
import { t } from '@/core/texts';
import { showError } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { getExtraDataByCode, type InsurancePolicy } from '../../api/policies';
import { PURCHASE_STEPS } from '../../logic/steps';
import { usePrepareDataForRenew } from '../../logic/usePrepareDataForRenew';

/** Opens the purchase of the next year, filled in from the old policy. */
export const useRenewal = (policy?: InsurancePolicy) => {
  const logEvent = useLogEvent();
  const { prepareMotoDataForRenew, prepareAutoDataForRenew } = usePrepareDataForRenew(policy);
  const offers = useInsuranceVehiclePolicyPlans();
  const [renew, isPreparing] = useSending(async () => {
    logEvent('insurance_click_renew', { from_screen: 'ISUserPolicyDetail' });
    const insurancePlan = offers.find(
      ({ id, insurerPlan }) => id === policy?.plan_id && insurerPlan.insurer_id === policy.insurer_id,
    );
    if (!insurancePlan) return showError(t('insurance.error_message.plan_not_on_sale'));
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
