import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { ScrollView, WSubmitButton, WTotalLine } from '@/libs/ui';
import type { VehicleFormState } from '../../logic/useVehicleForm';
import { ChoiceButtons } from './ChoiceButtons';
import { ISDurationPicker } from './ISDurationPicker';
import { ISSection } from './ISSection';
import { VehicleField } from './VehicleField';

type Form = { form: VehicleFormState };

interface FieldProps extends Form {
  field: Parameters<VehicleFormState['textOf']>[0];
  placeholder?: string;
  keyboardType?: 'email-address';
  autoCapitalize?: 'words' | 'characters' | 'none';
}

export const FormField = ({ form, field, placeholder, ...input }: FieldProps) => {
  const { t } = useTranslation();
  return (
    <VehicleField
      field={field}
      label={t(`insurance.information_input.${field}`)}
      placeholder={placeholder ?? t(`insurance.information_input.${field}_placeholder`)}
      errorMessage={form.errors[field]}
      textOf={form.textOf}
      handleInputChange={form.handleInputChange}
      handleInputBlur={form.handleInputBlur}
      {...input}
    />
  );
};

export const OwnerSection = ({ form }: Form) => {
  const { t } = useTranslation();
  return (
    <ISSection
      title={t('insurance.information_input.owner_section')}
      subTitle={t('insurance.information_input.owner_section_note')}
      onLayout={form.sections.place('owner')}
    >
      <FormField form={form} field="owner_name" autoCapitalize="words" />
      <FormField form={form} field="permanent_address" />
    </ISSection>
  );
};

/** A vehicle is known by its plate, or by its engine while it has none. */
export const IdentityFields = ({ form, placeholder }: Form & { placeholder?: string }) => {
  const { t } = useTranslation();
  const { isUseLicensePlates } = form.form;
  return (
    <>
      <ChoiceButtons
        isEven
        label="insurance-plate-press"
        options={[
          { id: 'plate', name: t('insurance.information_input.has_plate') },
          { id: 'no_plate', name: t('insurance.information_input.no_plate') },
        ]}
        chosenId={isUseLicensePlates ? 'plate' : 'no_plate'}
        onChoose={(id) => form.setIsUseLicensePlates(id === 'plate')}
      />
      {isUseLicensePlates ? (
        <FormField
          key="plate"
          form={form}
          field="license_plates"
          autoCapitalize="characters"
          placeholder={placeholder}
        />
      ) : (
        <FormField key="engine" form={form} field="engine_number" autoCapitalize="characters" />
      )}
      <FormField form={form} field="chassis_number" autoCapitalize="characters" />
    </>
  );
};

/** When the cover begins and ends; `children` stand above. */
export const PeriodSection = ({ form, children }: Form & { children?: ReactNode }) => {
  const { t } = useTranslation();
  const { start, end, usualStart, chooseStart } = form.cover;
  return (
    <ISSection hasBreakLine title={t('insurance.information_input.period_section')}>
      {children}
      <ISDurationPicker startDate={start} endDate={end} minimumDate={usualStart} onChooseDate={chooseStart} />
    </ISSection>
  );
};

interface PurchaseFormProps extends Form {
  header: ReactNode;
  children: ReactNode;
  testIDScreen: string;
}

/** A purchase form: its sections, the e-mail address, and the premium as it stands over the button. */
export const PurchaseForm = ({ form, header, children, testIDScreen }: PurchaseFormProps) => {
  const { t } = useTranslation();
  const { amount, isLoading } = form.premium;
  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === 'ios' ? 'padding' : undefined}
      style={{ flex: 1, backgroundColor: themeColors.background700 }}
    >
      <ScrollView
        ref={form.sections.scroll}
        keyboardShouldPersistTaps="handled"
        testID={`${testIDScreen}.form`}
      >
        {header}
        {children}
        <ISSection
          hasBreakLine
          title={t('insurance.information_input.email_section')}
          subTitle={t('insurance.information_input.email_section_note')}
          onLayout={form.sections.place('email')}
        >
          <FormField form={form} field="email" keyboardType="email-address" autoCapitalize="none" />
        </ISSection>
      </ScrollView>
      <WSubmitButton
        separateLine
        header={
          <WTotalLine
            label={t('insurance.information_input.premium')}
            amount={isLoading ? '…' : inDong(amount)}
            testID={`${testIDScreen}.premium.text`}
          />
        }
        label={t('insurance.information_input.continue')}
        accessibilityLabel="continue"
        loading={form.isGoingOn}
        testIDScreen={testIDScreen}
        onPress={form.goOn}
      />
    </KeyboardAvoidingView>
  );
};
