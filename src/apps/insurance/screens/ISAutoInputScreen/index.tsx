import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { fromCDN } from '@/core/utils';
import { Box, WListState } from '@/libs/ui';
import { ChoiceButtons } from '../../components/input/ChoiceButtons';
import { ISAutoSeatPicker, ISAutoTypePicker } from '../../components/input/ISAutoPickers';
import { ISBottomSheetSelector } from '../../components/input/ISBottomSheetSelector';
import { ISInputHeader } from '../../components/input/ISInputHeader';
import { ISSection } from '../../components/input/ISSection';
import {
  FormField,
  IdentityFields,
  OwnerSection,
  PeriodSection,
  PurchaseForm,
} from '../../components/input/PurchaseForm';
import { useAutoForm } from './useAutoForm';

const ID = 'is_auto_input_screen';
const BANNER = { uri: fromCDN('static/mavelo-apps-v2/insurrance/home/banner-car.png') };

/** What is told of a car, its owner and the cover. */
export const ISAutoInputScreen = () => {
  const { t } = useTranslation();
  const { insurancePlan } = useRouteParams('ISAutoInputScreen');
  const { form, purposes, types, seats, back } = useAutoForm();
  return (
    <PurchaseForm
      form={form}
      header={
        <ISInputHeader
          bannerSource={BANNER}
          fromScreen="ISAutoInputScreen"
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
        <FormField form={form} field="vehicle_brand" autoCapitalize="words" />
        {purposes.options.length ? (
          <ChoiceButtons isEven {...purposes} label="insurance-purpose-press" />
        ) : (
          <WListState
            state={purposes.state}
            what={t('insurance.information_input.choices')}
            onRetry={purposes.retry}
            testIDScreen={ID}
          />
        )}
        <Box flexDirection="row" gap={12}>
          <Box flex={3}>
            <ISBottomSheetSelector
              title={t('insurance.information_input.vehicle_type')}
              placeholder={t('insurance.information_input.vehicle_type_placeholder')}
              value={form.form.vehicleType?.name}
              disabled={!types.parentId}
              onPress={types.open}
            />
          </Box>
          <Box flex={2}>
            <ISBottomSheetSelector
              title={t('insurance.information_input.number_of_seats')}
              placeholder="--"
              value={form.form.vehicleSeat?.name}
              disabled={!seats.parentId}
              onPress={seats.open}
            />
          </Box>
        </Box>
        <IdentityFields
          form={form}
          placeholder={t('insurance.information_input.license_plates_auto_placeholder')}
        />
      </ISSection>
      <PeriodSection form={form} />
      <ISAutoTypePicker {...types.picker} />
      <ISAutoSeatPicker {...seats.picker} />
    </PurchaseForm>
  );
};
