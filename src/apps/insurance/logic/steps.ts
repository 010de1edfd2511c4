import { replaceSteps } from '@/core/navigation';

/** What is over once a policy is bought: going back would buy it again. */
export const PURCHASE_STEPS = [
  'ISMotorInputScreen',
  'ISMotorConfirmationScreen',
  'ISAutoInputScreen',
  'ISAutoConfirmationScreen',
  'OnboardingISProductScreen',
] as const;

/** A renewal began at the old policy, whose payment may lie above it. */
const RENEWAL_STEPS = ['ISUserPolicyDetail', 'ISTransactionDetailScreen'] as const;

/** Leaves a purchase for what the customer has: the certificates, or the payments. */
export const showManagement = (mangementTab: 'policy' | 'transaction') =>
  replaceSteps(
    [...PURCHASE_STEPS, ...RENEWAL_STEPS, 'ISPaymentResultScreen', 'ISPaymentTransferScreen', 'ISHome'],
    'ISHome',
    {
      tab: 'management',
      tabParams: { mangementTab },
    },
  );
