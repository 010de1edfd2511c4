import { useEffect } from 'react';
import { saveOnboardingStep } from '@/core/onboarding/firstRun';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { FormScreen, Loading, Text, WSubmitButton } from '@/libs/ui';
import { CodeField } from '../../components/CodeField';
import { SkipLink } from '../../components/SkipLink';
import { useTypedCode } from './useTypedCode';

const ID = 'input_referral_code_screen';

/** The customer types the code of whoever invited them, before they choose what to begin with. */
export const InputReferralCodeScreen = () => {
  const { t } = useTranslation();
  const { code, type, validate, isValid, error, submit, isSending } = useTypedCode();
  useEffect(() => void saveOnboardingStep('SELECT_PRODUCT_TYPE'), []);
  return (
    <FormScreen
      title={t('input_referral_code.placeholder')}
      right={<SkipLink testIDScreen={ID} />}
      footer={
        <WSubmitButton
          label={t('common.continue')}
          accessibilityLabel="continue"
          disabled={!code || !isValid}
          testIDScreen={ID}
          onPress={() => void submit()}
        />
      }
      testIDScreen={ID}
    >
      <Text marginTop={8} color={themeColors.text70}>
        {t('input_referral_code.description')}
      </Text>
      <CodeField
        value={code}
        onChangeText={type}
        onSubmitEditing={validate}
        onBlur={validate}
        returnKeyType="done"
        error={error}
        isAccepted={isValid}
        placeholder={t('input_referral_code.placeholder')}
        testIDScreen={ID}
      />
      <Loading loading={isSending} testIDScreen={ID} />
    </FormScreen>
  );
};
