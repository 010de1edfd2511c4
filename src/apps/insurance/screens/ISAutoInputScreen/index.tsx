import { useTranslation } from '@/core/texts';
import { fromCDN } from '@/core/utils';
import { Box } from '@/libs/ui';
import { ISAutoSeatPicker, ISAutoTypePicker } from '../../components/input/ISAutoPickers';
import { ISBottomSheetSelector } from '../../components/input/ISBottomSheetSelector';
import { FormField, IdentityFields, PurchaseForm, ServerChoices } from '../../components/input/PurchaseForm';
import { useAutoForm } from './useAutoForm';

const ID = 'is_auto_input_screen';
const BANNER = { uri: fromCDN('static/mavelo-apps-v2/insurrance/home/banner-car.png') };

/** What is told of a car, its owner and the cover. */
export const ISAutoInputScreen = () => {
  const { t } = useTranslation();
  const { form, purposes, types, seats, back } = useAutoForm();
  return (
    <>
      <PurchaseForm form={form} screen="ISAutoInputScreen" banner={BANNER} onBack={back} testIDScreen={ID}>
        <FormField form={form} field="vehicle_brand" autoCapitalize="words" />
        <ServerChoices isEven {...purposes} label="insurance-purpose-press" testIDScreen={ID} />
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
      </PurchaseForm>
      <ISAutoTypePicker {...types.picker} />
      <ISAutoSeatPicker {...seats.picker} />
    </>
  );
};
