import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { fromCDN } from '@/core/utils';
import { WListState } from '@/libs/ui';
import { ChoiceButtons } from '../../components/input/ChoiceButtons';
import { ISInputHeader } from '../../components/input/ISInputHeader';
import { ISSection } from '../../components/input/ISSection';
import {
  IdentityFields,
  OwnerSection,
  PeriodSection,
  PurchaseForm,
} from '../../components/input/PurchaseForm';
import { useMotorForm } from './useMotorForm';

const ID = 'is_motor_input_screen';
const BANNER = { uri: fromCDN('static/mavelo-apps-v2/insurrance/home/banner-motorbike.png') };

/** What is told of a motorbike, its owner and the cover. */
export const ISMotorInputScreen = () => {
  const { t } = useTranslation();
  const { insurancePlan } = useRouteParams('ISMotorInputScreen');
  const { form, types, durations, back } = useMotorForm();
  return (
    <PurchaseForm
      form={form}
      header={
        <ISInputHeader
          bannerSource={BANNER}
          fromScreen="ISMotorInputScreen"
          insurerId={insurancePlan.insurerPlan.insurer_id}
          planId={insurancePlan.id}
          onBack={back}
        />
      }
      testIDScreen={ID}
    >
      <OwnerSection form={form} />
      <ISSection
        hasBreakLine
        title={t('insurance.information_input.vehicle_section')}
        onLayout={form.sections.place('vehicle')}
      >
        {types.options.length ? (
          <ChoiceButtons {...types} label="insurance-type-press" />
        ) : (
          <WListState
            state={types.state}
            what={t('insurance.information_input.choices')}
            onRetry={types.retry}
            testIDScreen={ID}
          />
        )}
        <IdentityFields form={form} />
      </ISSection>
      <PeriodSection form={form}>
        <ChoiceButtons isEven {...durations} label="insurance-duration-press" />
      </PeriodSection>
    </PurchaseForm>
  );
};
