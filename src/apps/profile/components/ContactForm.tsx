import type { ReactNode } from 'react';
import type { AsPartnerStep } from '@/core/kyc';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { FormPage, NavigationBar, Text, WSubmitButton } from '@/libs/ui';
import { useContactUpdate } from '../logic/useContactUpdate';

interface ContactFormProps {
  kind: 'phone' | 'email';
  title: string;
  submitLabel: string;
  value: string;
  isValid: boolean;
  step: AsPartnerStep;
  /** The field. */
  children: ReactNode;
  testIDScreen: string;
}

/** Takes a new phone number or e-mail address. */
export const ContactForm = (props: ContactFormProps) => {
  const { kind, title, submitLabel, value, isValid, step, children, testIDScreen } = props;
  const { t } = useTranslation();
  const [submit, isSending] = useContactUpdate(kind, step.partnerIntegrationStep);
  return (
    <FormPage
      bar={step.useAsTemplate ? null : <NavigationBar title={title} testIDScreen={testIDScreen} />}
      footer={
        <WSubmitButton
          label={submitLabel}
          accessibilityLabel="send_otp"
          disabled={!isValid}
          loading={isSending}
          onPress={() => submit(value)}
          testIDScreen={testIDScreen}
        />
      }
    >
      {step.useAsTemplate ? null : (
        <Text marginBottom={24} color={themeColors.text70}>
          {t('update_info.instruction')}
        </Text>
      )}
      {children}
    </FormPage>
  );
};
