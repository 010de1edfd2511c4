import { useRef } from 'react';
import { usePlacing } from '@/core/hooks';
import {
  InsuranceTransactionPaymentMethod,
  type InsurancePlanOffer,
  type InsuranceTransaction,
} from '@/core/insurance';
import { replaceSteps } from '@/core/navigation';
import { useUnclearOrder } from '@/core/savings';
import i18n, { tx } from '@/core/texts';
import { showError } from '@/core/toast';
import { issuePolicy, type IssuePolicyInput } from '../api/purchase';
import { defaultStart } from './cover';
import { clearForm, extraInfoOf, formOf, yearsOf, type VehicleKind } from './kinds';
import { PURCHASE_STEPS, showManagement } from './steps';

interface Purchase {
  kind: VehicleKind;
  insurancePlan: InsurancePlanOffer;
  isRenewal: boolean;
  /** In dong. */
  amount: number;
  /** Of the flexible savings, which may have been spent elsewhere. */
  readBalance: () => void;
}

/** Shows why a policy was not sold; a code that has no text reads as any other failure. */
const showRefusal = (code: string) => {
  const key = `insurance.error_message.${code}`;
  showError(tx(i18n.exists(key) ? key : 'common.error'));
};

/** The one press that buys a policy. */
export const usePurchase = ({ kind, insurancePlan, isRenewal, amount, readBalance }: Purchase) => {
  const unclear = useUnclearOrder<InsuranceTransaction>();
  const method = useRef<IssuePolicyInput['payment_method']>('BANK_TRANSFER');

  const showNextStep = (transaction: InsuranceTransaction) => {
    clearForm(kind);
    if (transaction.payment_method === InsuranceTransactionPaymentMethod.FLEXIBLE_SAVINGS)
      return replaceSteps(PURCHASE_STEPS, 'ISPaymentResultScreen', { transaction });
    return replaceSteps(PURCHASE_STEPS, 'ISPaymentTransferScreen', {
      transactionId: transaction.id,
      fromScreen: kind === 'motor' ? 'ISMotorConfirmationScreen' : 'ISAutoConfirmationScreen',
    });
  };

  const [placeOnce, isPlacing] = usePlacing(async () => {
    const form = formOf(kind);
    const { answer, refusal, findOut } = await issuePolicy(
      {
        is_renew: isRenewal,
        plan_id: insurancePlan.id,
        insurer_id: insurancePlan.insurerPlan.insurer_id,
        email: form.email,
        duration_year: yearsOf(kind, form),
        effected_at: form.effectiveDate ?? defaultStart().toISOString(),
        payment_method: method.current,
        extra_info_list: extraInfoOf(kind, form),
      },
      { amount, chassis: form.chassisNumber },
    );
    const code = answer?.refusal ?? refusal?.graphQLErrors?.[0]?.message;
    if (code === 'balance_not_enough') readBalance();
    if (code) return showRefusal(code);
    const transaction = answer?.transaction;
    if (transaction) return () => showNextStep(transaction);
    unclear.begin(async () => (await findOut())?.transaction);
  });

  return {
    buy: (payment_method: IssuePolicyInput['payment_method']) => {
      method.current = payment_method;
      void placeOnce();
    },
    isPlacing,
    isUnclear: unclear.isUnclear,
    findOut: unclear.findOr(showNextStep, () => showManagement('transaction')),
  };
};
