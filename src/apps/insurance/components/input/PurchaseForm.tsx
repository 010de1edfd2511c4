import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import type { ComponentProps, ReactNode } from 'react';
import { useAnimatedScrollHandler, useSharedValue, type SharedValue } from 'react-native-reanimated';
import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { inDong, type ReadState } from '@/core/utils';
import {
  TouchArea,
  TypingPage,
  WListState,
  WPlaceholder,
  WSubmitButton,
  WTotalLine,
  WUnread,
} from '@/libs/ui';
import type { VehicleFormState } from '../../logic/useVehicleForm';
import { AnimatedScrollView } from '../BannerPage';
import { NavigationBar } from '../NavigationBar';
import { ChoiceButtons } from './ChoiceButtons';
import { ISDurationPicker } from './ISDurationPicker';
import { ISInputHeader } from './ISInputHeader';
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

const OwnerSection = ({ form }: Form) => {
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
const PeriodSection = ({ form, children }: Form & { children?: ReactNode }) => {
  const { t } = useTranslation();
  const { start, end, usualStart, chooseStart } = form.cover;
  return (
    <ISSection
      hasBreakLine
      title={t('insurance.information_input.period_section')}
      subTitle={t(
        start === usualStart
          ? 'insurance.information_input.usual_period_note'
          : 'insurance.information_input.chosen_period_note',
      )}
    >
      {children}
      <ISDurationPicker startDate={start} endDate={end} minimumDate={usualStart} onChooseDate={chooseStart} />
    </ISSection>
  );
};

interface ServerChoicesProps extends ComponentProps<typeof ChoiceButtons> {
  state: ReadState;
  retry: () => void;
  testIDScreen: string;
}

/** Buttons for choices that the server lists. Until they are read, that is what stands there. */
export const ServerChoices = ({ state, retry, testIDScreen, ...buttons }: ServerChoicesProps) => {
  const { t } = useTranslation();
  if (buttons.options.length) return <ChoiceButtons {...buttons} />;
  return (
    <WListState
      state={state}
      what={t('insurance.information_input.choices')}
      onRetry={retry}
      placeholder={<WPlaceholder height={44} radius={22} />}
      testIDScreen={testIDScreen}
    />
  );
};

interface BarProps {
  screen: 'ISAutoInputScreen' | 'ISMotorInputScreen';
  onBack: () => void;
  scrollY: SharedValue<number>;
}

/** The way back, and to the questions about the insurance. */
const Bar = ({ screen, ...bar }: BarProps) => {
  const logEvent = useLogEvent();
  const { t } = useTranslation();
  const { id: planId, name, insurerPlan } = useRouteParams(screen).insurancePlan;
  const type = screen === 'ISAutoInputScreen' ? 'auto' : 'motor';
  const openQuestions = () => {
    logEvent(type === 'auto' ? 'insurance_auto_view_FAQs' : 'insurance_moto_view_FAQs', {
      insurerId: insurerPlan.insurer_id,
      planId,
    });
    navigate('ISFAQScreen', { type });
  };
  return (
    <NavigationBar
      {...bar}
      title={name ?? ''}
      right={(color) => (
        <TouchArea
          accessibilityLabel="faq-press"
          testID="faq-press"
          spokenLabel={t('insurance.faq_screen.title')}
          onPress={openQuestions}
        >
          <InfoIcon size={24} color={color} />
        </TouchArea>
      )}
    />
  );
};

interface PurchaseFormProps extends Form, Omit<BarProps, 'scrollY'> {
  banner: { uri: string };
  /** The fields about the vehicle. */
  children: ReactNode;
  /** The choice of how long the vehicle is covered, where there is one. */
  durations?: ReactNode;
  testIDScreen: string;
}

/** A purchase form: its sections, and the premium as it stands over the button. */
export const PurchaseForm = (props: PurchaseFormProps) => {
  const { form, screen, banner, onBack, children, durations, testIDScreen } = props;
  const { t } = useTranslation();
  const { amount, isLoading, isUnread, retry } = form.premium;
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  return (
    <TypingPage>
      <Bar screen={screen} onBack={onBack} scrollY={scrollY} />
      <AnimatedScrollView
        ref={form.sections.scroll}
        onScroll={onScroll}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        testID={`${testIDScreen}.form`}
      >
        <ISInputHeader bannerSource={banner} fromScreen={screen} />
        <OwnerSection form={form} />
        <ISSection
          hasBreakLine
          title={t('insurance.information_input.vehicle_section')}
          onLayout={form.sections.place('vehicle')}
        >
          {children}
        </ISSection>
        <PeriodSection form={form}>{durations}</PeriodSection>
        <ISSection
          hasBreakLine
          title={t('insurance.information_input.email_section')}
          subTitle={t('insurance.information_input.email_section_note')}
          onLayout={form.sections.place('email')}
        >
          <FormField form={form} field="email" keyboardType="email-address" autoCapitalize="none" />
        </ISSection>
      </AnimatedScrollView>
      <WSubmitButton
        separateLine
        header={
          isUnread ? (
            <WUnread
              what={t('insurance.information_input.the_premium')}
              onRetry={retry}
              alignItems="center"
              minHeight={28}
              marginBottom={12}
              testIDScreen={testIDScreen}
            />
          ) : (
            <WTotalLine
              label={t('insurance.information_input.premium')}
              amount={isLoading ? '…' : inDong(amount)}
              testID={`${testIDScreen}.premium.text`}
            />
          )
        }
        label={t('insurance.information_input.continue')}
        accessibilityLabel="continue"
        loading={form.isGoingOn}
        testIDScreen={testIDScreen}
        onPress={form.goOn}
      />
    </TypingPage>
  );
};
