import { useState } from 'react';
import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { isPhoneNumber } from '@/core/utils';
import { Box, NavigationBar, SCREEN_PADDING_HORIZONTAL, Text, WPhoneInput, WSubmitButton } from '@/libs/ui';

const ID = 'gift_input_phone_screen';

/** Signs the receiver of a gift in by their phone number. */
export const GiftInputPhoneScreen = () => {
  const { t } = useTranslation();
  const { phoneNumber = '' } = useRouteParams('GiftInputPhoneScreen');
  const [phone, setPhone] = useState(phoneNumber);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar testIDScreen={ID} />
      <Box flex={1} padding={SCREEN_PADDING_HORIZONTAL}>
        <Text bold size={24} lineHeight={32} marginBottom={24}>
          {t('gift_input_phone.title')}
        </Text>
        <WPhoneInput label={t('common.phone')} value={phone} onChangeText={setPhone} testIDScreen={ID} />
      </Box>
      <WSubmitButton
        label={t('forgot_password.send_otp')}
        accessibilityLabel="send_otp"
        testIDScreen={ID}
        disabled={!isPhoneNumber(phone)}
        onPress={() => navigate('SignInOTPScreen', { input: phone, type: 'phone' })}
      />
    </Box>
  );
};
