import { useState } from 'react';
import { Config } from '@/core/config';
import { useBackHandler, useSending } from '@/core/hooks';
import { navigate, resetTo } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { isPhoneNumber } from '@/core/utils';
import { Box, FormScreen, Text, WLink, WPhoneInput, WSubmitButton } from '@/libs/ui';
import { openUrl } from '@/platform/open-url';
import { handleSendOTPError, OTPFlow, useOTP } from '../../api/codes';

const ID = 'zlp_login_screen';

const leave = () => resetTo('WelcomeScreen');

const Contact = () => {
  const { t } = useTranslation();
  const hotline = t('zalo_pay_login.hotline_number', { hotline: Config.SUPPORT_HOTLINE });
  const email = t('zalo_pay_login.email_address', { address: Config.SUPPORT_EMAIL });
  return (
    <Box marginTop={32} paddingTop={20} gap={8} borderTopWidth={1} borderTopColor={themeColors.breakLine}>
      <Text semiBold>{t('zalo_pay_login.contact')}</Text>
      <Box flexDirection="row" gap={4}>
        <Text color={themeColors.text60}>{t('zalo_pay_login.hotline')}:</Text>
        <WLink label={hotline} accessibilityLabel="hotline" onPress={() => void openUrl(`tel:${hotline}`)} />
      </Box>
      <Box flexDirection="row" gap={4}>
        <Text color={themeColors.text60}>{t('zalo_pay_login.email')}:</Text>
        <WLink label={email} accessibilityLabel="email" onPress={() => void openUrl(`mailto:${email}`)} />
      </Box>
    </Box>
  );
};

/** The way into the wallet mode: a code goes to the wallet's phone number. */
export const ZLPLoginScreen = () => {
  const { t } = useTranslation();
  const [phone, setPhone] = useState('');
  const { sendOTP } = useOTP();
  const [send, isSending] = useSending(async () => {
    try {
      const { requestId } = await sendOTP(phone, OTPFlow.LOGIN);
      if (requestId) return () => navigate('ZLPOtpScreen', { phone, requestId });
    } catch (error) {
      handleSendOTPError(error);
    }
  });
  useBackHandler(leave);

  return (
    <FormScreen
      title={t('zalo_pay_login.title')}
      onBack={leave}
      testIDScreen={ID}
      footer={
        <WSubmitButton
          label={t('zalo_pay_login.send_otp')}
          accessibilityLabel="zlp_login_screen.send_otp"
          testIDScreen={ID}
          disabled={!isPhoneNumber(phone)}
          loading={isSending}
          onPress={send}
        />
      }
    >
      <Text marginTop={12} marginBottom={24} color={themeColors.text70}>
        {t('zalo_pay_login.description')}
      </Text>
      <WPhoneInput
        autoFocus
        label={t('zalo_pay_login.phone')}
        placeholder={t('zalo_pay_login.input_phone')}
        value={phone}
        onChangeText={setPhone}
        testIDScreen={ID}
      />
      <Contact />
    </FormScreen>
  );
};
