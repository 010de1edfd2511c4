import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { asPartnerStep, BackButton, WPartnerOpening } from '@/libs/ui';
import { openingStages } from '../../logic/openingFlow';
import { useGetDCOpenAccountSteps } from './useGetDCOpenAccountSteps';

/** Opens an account at the fund partner: its steps, one after another. */
export const MFOpenDCAccount = () => {
  const { t } = useTranslation();
  const steps = useAppSelector(({ openROVOV }) => openROVOV.stepsMap);
  const opening = useGetDCOpenAccountSteps();
  const stepOf = (code: string) => ({ partnerCode: 'dc' as const, stepId: steps[code]?.id ?? '' });
  return (
    <WPartnerOpening
      {...opening}
      title={t('mf_open_dc_account.title')}
      left={<BackButton accessibilityLabel="back" onPress={opening.onClose} />}
      stages={openingStages(steps)}
      identityStep={stepOf('EKYC')}
      steps={[
        ['UpdateBankScreen', asPartnerStep(stepOf('BANK_ACCOUNT'))],
        ['UpdateEmailInputScreen', asPartnerStep(stepOf('EMAIL'))],
        ['UpdatePhoneInputScreen', asPartnerStep(stepOf('PHONE'))],
        ['MFOpenDCAccountLiveSelfie'],
        ['MFOpenDCAccountSignContract'],
        ['MFOpenDCAccountOTP'],
      ]}
      what={t('mf_open_dc_account.steps_unread')}
      testIDScreen="mf_open_dc_account_screen"
    />
  );
};
