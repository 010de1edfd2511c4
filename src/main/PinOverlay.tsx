import { lazy, Suspense } from 'react';
import { Modal, View } from 'react-native';
import type { StackRouteName } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { themeColors } from '@/core/theme';
import { accountTexts } from '@/apps/account/texts';
import { useFocusedRoute } from './useFocusedRoute';

const VerifyPinCodeLayout = lazy(async () => {
  const [{ VerifyPinCodeLayout: Layout }] = await Promise.all([
    import('@/apps/account/components/VerifyPinCodeLayout'),
    accountTexts.load(),
  ]);
  return { default: Layout };
});

const RECOVERY: readonly StackRouteName[] = [
  'ForgotPinCodeScreen',
  'ForgotPinCodeOTPScreen',
  'ForgotPinCodeResetScreen',
];
const UPGRADE: readonly StackRouteName[] = [
  'ForceUpdatePinCodeScreen',
  'UpgradePinCodeScreen',
  'UpgradePinCodeVerifyScreen',
  'UpgradePinCodeSuccessScreen',
];

/**
 * A locked app is covered, whatever is open. Only the screens that lead out of the lock show: the recovery of a
 * forgotten PIN, and the upgrade of a PIN that has not six digits yet.
 */
export const givesWay = (route: string | undefined, pinType: string | null | undefined) =>
  RECOVERY.some((name) => name === route) || (pinType !== '6-digit' && UPGRADE.some((name) => name === route));

export const PinOverlay = () => {
  const isLocked = useAppSelector((state) => state.pinCode.isLocked);
  const pinType = useAppSelector((state) => state.user?.pin_type);
  const route = useFocusedRoute();

  return (
    <Modal visible={isLocked && !givesWay(route, pinType)} animationType="none" onRequestClose={() => undefined}>
      <View style={{ flex: 1, backgroundColor: themeColors.white }}>
        <Suspense fallback={null}>
          <VerifyPinCodeLayout />
        </Suspense>
      </View>
    </Modal>
  );
};
