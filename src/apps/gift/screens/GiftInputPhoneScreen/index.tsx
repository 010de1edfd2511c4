import { useState } from 'react';
import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { isPhoneNumber } from '@/core/utils';
import { Box, FormScreen, WPhoneInput, WSubmitButton } from '@/libs/ui';

const ID = 'gift_input_phone_screen';

/** Signs the receiver of a gift in by their phone number. */
export const GiftInputPhoneScreen = () => {
  const { t } = useTranslation();
  const { phoneNumber = '' } = useRouteParams('GiftInputPhoneScreen');
  const [phone, setPhone] = useState(phoneNumber);
  return (
    <FormScreen
      title={t('gift_input_phone.title')}
      footer={
        <WSubmitButton
          label={t('sign_up_input_phone.send_otp')}
          accessibilityLabel="send_otp"
          testIDScreen={ID}
          disabled={!isPhoneNumber(phone)}
          onPress={() => navigate('SignInOTPScreen', { input: phone, type: 'phone' })}
        />
      }
      testIDScreen={ID}
    >
      <Box marginTop={24}>
        <WPhoneInput
          label={t('sign_up_input_phone.phone_number')}
          value={phone}
          onChangeText={setPhone}
          testIDScreen={ID}
        />
      </Box>
    </FormScreen>
  );
};
