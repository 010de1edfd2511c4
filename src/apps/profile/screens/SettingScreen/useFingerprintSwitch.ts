import { useEffect, useState } from 'react';
import { loadStorage, saveStorage, STORAGE_KEY_ENABLE_BIOMETRIC } from '@/core/config';
import { navigate } from '@/core/navigation';
import { useVerifyPinCodeScreenListener } from '@/core/session';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { settingFlow } from '@/core/state/slices/pinCode';
import { useTranslation } from '@/core/texts';
import { biometrics } from '@/platform/biometrics';
import { permissions } from '@/platform/permissions';

/** Whether the fingerprint unlocks the app. Switching it on takes the PIN, then the finger. */
export const useFingerprintSwitch = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const hasPin = useAppSelector(({ user }) => !!user?.has_pin_code);
  const [isAvailable, setIsAvailable] = useState(false);
  const [isOn, setIsOn] = useState(false);

  useEffect(() => {
    biometrics.hasSensor().then(setIsAvailable, () => undefined);
    void loadStorage(STORAGE_KEY_ENABLE_BIOMETRIC).then((stored) => setIsOn(stored === 'true'));
  }, []);

  const turn = (on: boolean) => {
    setIsOn(on);
    void saveStorage(STORAGE_KEY_ENABLE_BIOMETRIC, String(on));
  };

  const turnOn = async () => {
    if (!(await biometrics.getSensor())) return permissions.openSettings();
    const isRecognised = await biometrics.verify({
      prompt: 'Confirm fingerprint',
      cancel: t('common.cancel'),
    });
    if (isRecognised) turn(true);
  };
  // The customer has just entered the right PIN.
  useVerifyPinCodeScreenListener(() => void turnOn().catch(() => undefined));

  const toggle = () => {
    if (!hasPin) navigate('CreatePinCodeScreen', { flow: 'setting' });
    else if (isOn) turn(false);
    else dispatch(settingFlow());
  };
  return { isAvailable, isOn, toggle };
};
