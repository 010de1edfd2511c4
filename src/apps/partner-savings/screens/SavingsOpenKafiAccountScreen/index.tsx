import type { PartnerIntegrationStep } from '@/core/kyc';
import { useTranslation } from '@/core/texts';
import { asPartnerStep, WPartnerOpening, type OpeningStep } from '@/libs/ui';
import { openingStages } from '../../logic/openingFlow';
import { useKafiOpenAccountSteps } from './useKafiOpenAccountSteps';

const STEP: PartnerIntegrationStep = { partnerCode: 'kafi', stepId: '' };
const STEPS: OpeningStep[] = [
  ['UpdatePhoneInputScreen', asPartnerStep(STEP)],
  ['UpdateEmailInputScreen', asPartnerStep(STEP)],
  ['SavingsKafiSignContractScreen'],
  ['SavingsKafiConfirmOTPScreen'],
];

export const SavingsOpenKafiAccountScreen = () => {
  const { t } = useTranslation();
  const { openAccountStepsMap, retry, close, ...opening } = useKafiOpenAccountSteps();
  return (
    <WPartnerOpening
      {...opening}
      title={t('sa_kafi_open_account.title')}
      stages={openingStages(openAccountStepsMap)}
      identityStep={STEP}
      steps={STEPS}
      what={t('sa_kafi_open_account.steps_unread')}
      onRetry={retry}
      onClose={close}
      testIDScreen="savings_open_kafi_account_screen"
    />
  );
};
