import { useState } from 'react';
import { navigate, useRouteParams } from '@/core/navigation';
import { updateUserInfo, useAppDispatch } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { isPhoneNumber } from '@/core/utils';
import { Box, Text, WSubmitButton } from '@/libs/ui';
import { useUpdateContact } from '../../api/phone';
import { FormScreen } from '../../components/FormScreen';
import { PhoneField } from '../../components/PhoneField';

const ID = 'update_phone_input_screen';

/** Takes a new phone number; the code that follows verifies it. */
export const UpdatePhoneInputScreen = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const updateContact = useUpdateContact();
  const [phone, setPhone] = useState(useRouteParams('UpdatePhoneInputScreen').phone ?? '');
  const submit = async () => {
    const { data } = await updateContact({ variables: { phone } });
    if (!data) return;
    dispatch(updateUserInfo({ phone, verified_phone: false }));
    navigate('UpdateInfoInputOTPScreen', { type: 'phone', input: phone });
  };
  return (
    <FormScreen
      title={t('common.phone')}
      footer={
        <WSubmitButton
          label={t('forgot_password.send_otp')}
          accessibilityLabel="send_otp"
          disabled={!isPhoneNumber(phone)}
          onPress={submit}
          testIDScreen={ID}
        />
      }
      testIDScreen={ID}
    >
      <Text marginTop={8} marginBottom={24} color={themeColors.text70}>
        {t('update_info.instruction')}
      </Text>
      <Box>
        <PhoneField value={phone} onChangeText={setPhone} testIDScreen={ID} />
      </Box>
    </FormScreen>
  );
};
