import { useState } from 'react';
import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { isPhoneNumber } from '@/core/utils';
import { Box, WLink, WPhoneInput, WSubmitButton, FormScreen } from '@/libs/ui';
import { usePasswordTitle } from '../../logic/usePasswordTitle';

const ID = 'forgot_password_input_phone_screen';

export const ForgotPasswordInputPhoneScreen = () => {
  const { t } = useTranslation();
  const given = useRouteParams('ForgotPasswordInputPhoneScreen').phone ?? '';
  const [phone, setPhone] = useState(given);

  return (
    <FormScreen
      title={usePasswordTitle()}
      footer={
        <WSubmitButton
          label={t('forgot_password.send_otp')}
          accessibilityLabel="confirm_phone"
          disabled={!isPhoneNumber(phone)}
          onPress={() => navigate('ForgotPasswordInputOTPScreen', { input: phone, type: 'phone' })}
          testIDScreen={ID}
        />
      }
      testIDScreen={ID}
    >
      <Box marginTop={24} gap={16}>
        <WPhoneInput label={t('common.phone')} value={phone} onChangeText={setPhone} testIDScreen={ID} />
        <WLink
          alignSelf="flex-start"
          label={t('forgot_password.email_verify')}
          accessibilityLabel="email_verify"
          onPress={() => navigate('ForgotPasswordInputEmailScreen')}
        />
      </Box>
    </FormScreen>
  );
};
