import { useState } from 'react';
import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { isEmail } from '@/core/utils';
import { Box, WLink, WSubmitButton, WTextInput, FormScreen } from '@/libs/ui';
import { usePasswordTitle } from '../../logic/usePasswordTitle';

const ID = 'forgot_password_input_email_screen';

export const ForgotPasswordInputEmailScreen = () => {
  const { t } = useTranslation();
  const given = useRouteParams('ForgotPasswordInputEmailScreen').email ?? '';
  const [email, setEmail] = useState(given);

  return (
    <FormScreen
      title={usePasswordTitle()}
      footer={
        <WSubmitButton
          label={t('forgot_password.send_code')}
          accessibilityLabel="confirm_email"
          disabled={!isEmail(email)}
          onPress={() => navigate('ForgotPasswordInputOTPScreen', { input: email, type: 'email' })}
          testIDScreen={ID}
        />
      }
      testIDScreen={ID}
    >
      <Box marginTop={24} gap={16}>
        <WTextInput
          label={t('forgot_password.email')}
          accessibilityLabel="email_input"
          keyboardType="email-address"
          autoComplete="email"
          textContentType="emailAddress"
          value={email}
          // Keyboards add a space to the word that they complete.
          onChangeText={(text) => setEmail(text.trim())}
          error={email && !isEmail(email) ? t('forgot_password.invalid_email') : ''}
          testIDScreen={ID}
        />
        <WLink
          alignSelf="flex-start"
          label={t('forgot_password.phone_verify')}
          accessibilityLabel="phone_verify"
          onPress={() => navigate('ForgotPasswordInputPhoneScreen')}
        />
      </Box>
    </FormScreen>
  );
};
