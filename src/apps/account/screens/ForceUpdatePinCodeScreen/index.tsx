import { useBackHandler } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box, getHeight, Image, SCREEN_PADDING_HORIZONTAL, Text, WSubmitButton } from '@/libs/ui';

const ID = 'force_update_pin_code_screen';
const PICTURE = { uri: fromCDN('static/mavelo-apps-v2/mavelo-info/update_pin.png') };

/**
 * The way to a 6-digit PIN. It opens behind the lock for everybody whose PIN has fewer digits, and the lock gives way
 * to it when the upgrade is meant for the customer.
 */
export const ForceUpdatePinCodeScreen = () => {
  const { t } = useTranslation();
  useBackHandler(() => true);

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <Image source={PICTURE} width="100%" height={getHeight(27)} resizeMode="cover" />
      <Box flex={1} paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingTop={32}>
        <Text bold size={24} lineHeight={34} textAlign="center">
          {t('force_update_pin_code.title')}
        </Text>
        <Text size={16} lineHeight={24} textAlign="center" marginTop={12} color={themeColors.text70}>
          {t('force_update_pin_code.description')}
        </Text>
      </Box>
      <WSubmitButton
        testIDScreen={ID}
        accessibilityLabel="continue"
        label={t('force_update_pin_code.continue')}
        onPress={() => navigate('UpgradePinCodeVerifyScreen')}
      />
    </Box>
  );
};
