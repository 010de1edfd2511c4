/*
 * Lays out the motorbike input screen. useMotorForm supplies the state and the actions, and
 * PurchaseForm gets them with the durations as a prop and the types and identity fields as
 * children.
 */
import { fromCDN } from '@/core/utils';
import { ChoiceButtons } from '../../components/input/ChoiceButtons';
import { IdentityFields, PurchaseForm, ServerChoices } from '../../components/input/PurchaseForm';
import { useMotorForm } from './useMotorForm';

const ID = 'is_motor_input_screen';
/**
 * Built once outside the component, so every render passes the same object.
 */
const BANNER = { uri: fromCDN('static/mavelo-apps-v2/insurrance/home/banner-motorbike.png') };

/** What is told of a motorbike, its owner and the cover. */
export const ISMotorInputScreen = () => {
  const { form, types, durations, back } = useMotorForm();
  return (
    <PurchaseForm
      form={form}
      screen="ISMotorInputScreen"
      banner={BANNER}
      onBack={back}
      durations={<ChoiceButtons isEven {...durations} label="insurance-duration-press" />}
      testIDScreen={ID}
    >
      <ServerChoices {...types} label="insurance-type-press" testIDScreen={ID} />
      <IdentityFields form={form} />
    </PurchaseForm>
  );
};
