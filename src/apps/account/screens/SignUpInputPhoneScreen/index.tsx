import { useEffect, useState } from 'react';
import { navigate } from '@/core/navigation';
import { setIsSignup, useAppDispatch } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { useLogStartSignUp } from '@/core/tracking';
import { isPhoneNumber } from '@/core/utils';
import { Box, WPhoneInput, WSubmitButton, FormScreen } from '@/libs/ui';
import { Consent } from './Consent';

const ID = 'sign_up_input_phone_screen';

export const SignUpInputPhoneScreen = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [phone, setPhone] = useState('');
  const [hasAgreed, setHasAgreed] = useState(false);
  const logStart = useLogStartSignUp();
  useEffect(() => logStart(), [logStart]);

  const goOn = () => {
    navigate('SignUpOTPScreen', { input: phone });
    dispatch(setIsSignup(true));
  };

  return (
    <FormScreen
      title={t('sign_up_input_phone.your_phone_number')}
      footer={
        <WSubmitButton
          label={t('sign_up_input_phone.send_otp')}
          accessibilityLabel="confirm_phone"
          disabled={!isPhoneNumber(phone) || !hasAgreed}
          onPress={goOn}
          testIDScreen={ID}
        />
      }
      testIDScreen={ID}
    >
      <Box marginTop={24}>
        <WPhoneInput autoFocus value={phone} onChangeText={setPhone} testIDScreen={ID} />
      </Box>
      <Consent isGiven={hasAgreed} onToggle={() => setHasAgreed(!hasAgreed)} />
    </FormScreen>
  );
};
