import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MaveloCircle } from '@/assets/icons/MaveloCircle';
import { loadStorage, STORAGE_KEY_ENABLE_BIOMETRIC } from '@/core/config';
import { handleLaunchUrl, takeParkedLink } from '@/core/links';
import { navigate } from '@/core/navigation';
import { useVerifyPincodeSuccess, verifyPinNotifier } from '@/core/session';
import { store, useAppDispatch, useAppSelector } from '@/core/state';
import { resetSettingFlow, unlock } from '@/core/state/slices/pinCode';
import { t } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inFront, useLatest } from '@/core/utils';
import { Box, usePinCheck, WPinCheck } from '@/libs/ui';
import { biometrics } from '@/platform/biometrics';

const askFingerprint = async () => {
  if ((await loadStorage(STORAGE_KEY_ENABLE_BIOMETRIC)) !== 'true') return false;
  // The phone shows its prompt only above an app that is in front.
  await inFront();
  return biometrics.verify({ prompt: 'Confirm fingerprint', cancel: t('common.cancel') });
};

/** Offers the fingerprint beside the PIN to whoever has switched it on, unless the PIN was blocked. */
const useFingerprint = (onRecognised: () => void) => {
  const isOffered = useAppSelector(({ user, pinCode }) => !user?.pin_unblock_at && pinCode.flow === 'login');
  const latest = useLatest(onRecognised);
  useEffect(() => {
    if (!isOffered || store.getState().appSetting.forcedUpdate) return undefined;
    let isOpen = true;
    askFingerprint()
      .then((isRecognised) => isRecognised && isOpen && latest.current())
      .catch(() => undefined);
    return () => {
      isOpen = false;
    };
  }, [isOffered, latest]);
};

/** A notice that was tapped while a screen asked for the PIN. */
const openParkedLink = () => {
  const link = takeParkedLink();
  if (link) handleLaunchUrl(link);
};

/** What covers the locked app. A screen that needs the PIN once opens it too, and then it can be closed. */
export const VerifyPinCodeLayout = () => {
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const isForScreen = useAppSelector((state) => state.pinCode.flow === 'setting');
  const onUnlocked = useVerifyPincodeSuccess();

  const enter = () => {
    dispatch(unlock());
    void onUnlocked();
  };
  const confirm = () => {
    dispatch(resetSettingFlow());
    verifyPinNotifier.notify();
    openParkedLink();
  };
  const close = () => {
    dispatch(resetSettingFlow());
    openParkedLink();
  };
  const check = usePinCheck({ mindsEarlierBlock: true, onCorrect: isForScreen ? confirm : enter });
  useFingerprint(enter);

  return (
    <Box flex={1} paddingTop={top} backgroundColor={themeColors.background700}>
      {check.isBlocked || isForScreen ? null : (
        <Box alignItems="center" marginTop={24}>
          <MaveloCircle width={56} height={56} />
        </Box>
      )}
      <WPinCheck
        check={check}
        force={!isForScreen}
        handleClose={close}
        // The app stays locked; the lock lets the recovery show.
        onForgotten={() => navigate('ForgotPinCodeScreen', { fromScreen: 'VerifyPinCodeScreen' })}
        forgottenId="forgot_pin"
        testIDScreen="verify_pin_screen"
      />
    </Box>
  );
};
