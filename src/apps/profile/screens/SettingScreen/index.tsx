import { FingerprintIcon } from 'phosphor-react-native/src/icons/Fingerprint';
import { KeyIcon } from 'phosphor-react-native/src/icons/Key';
import { LockKeyIcon } from 'phosphor-react-native/src/icons/LockKey';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, SCREEN_PADDING_HORIZONTAL, Switch, WMenuItem } from '@/libs/ui';
import { useFingerprintSwitch } from './useFingerprintSwitch';

const ID = 'setting_screen';

export const SettingScreen = () => {
  const { t } = useTranslation();
  const hasPin = useAppSelector(({ user }) => !!user?.has_pin_code);
  const fingerprint = useFingerprintSwitch();
  const icon = { size: 20, color: themeColors.primary100 };

  const openPin = () =>
    hasPin ? navigate('UpdatePinCodeScreen') : navigate('CreatePinCodeScreen', { flow: 'setting' });

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('side_menu.setting')} testIDScreen={ID} />
      <Box padding={SCREEN_PADDING_HORIZONTAL}>
        <WMenuItem
          icon={<KeyIcon {...icon} />}
          iconSize={20}
          label={t('setting.password')}
          accessibilityLabel="change_password"
          testIDScreen={ID}
          onPress={() => navigate('UpdatePasswordScreen')}
        />
        <WMenuItem
          icon={<LockKeyIcon {...icon} />}
          iconSize={20}
          label={t('setting.pin')}
          accessibilityLabel="change_pin"
          testIDScreen={ID}
          onPress={openPin}
        />
        {fingerprint.isAvailable ? (
          <WMenuItem
            icon={<FingerprintIcon {...icon} />}
            iconSize={20}
            label={t('setting.biometrics')}
            accessibilityLabel="biometric_toggle"
            accessibilityRole="none"
            testIDScreen={ID}
            right={
              <Switch
                spokenLabel={t('setting.biometrics')}
                value={fingerprint.isOn}
                onChange={fingerprint.toggle}
                testID={`${ID}.biometric_toggle.switch`}
              />
            }
          />
        ) : null}
      </Box>
    </Box>
  );
};
