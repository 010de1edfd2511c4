import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { WLink } from '../controls/WLink';
import type { PinCheck } from './usePinCheck';
import { WLockedTemporarilyLayout } from './WLockedTemporarilyLayout';
import { WPinCodeLayout, type WPinCodeLayoutProps } from './WPinCodeLayout';

export interface WPinCheckProps extends Pick<WPinCodeLayoutProps, 'force' | 'handleClose' | 'testIDScreen'> {
  check: PinCheck;
  /** Asks for the PIN when it is not given. */
  title?: ReactNode;
  /** Without it a forgotten PIN is no way out. */
  onForgotten?: () => void;
  /** That way's name in the events of its taps. */
  forgottenId?: string;
}

/** The line above the dots of a PIN pad. */
export const WPinTitle = ({ children }: { children: ReactNode }) => (
  <Text bold size={20} lineHeight={32} textAlign="center" style={{ marginBottom: 32 }}>
    {children}
  </Text>
);

/** Asks for the customer's own PIN, or tells how long it is blocked. `usePinCheck` gives what it draws. */
export const WPinCheck = (props: WPinCheckProps) => {
  const { check, title, onForgotten, forgottenId, testIDScreen, ...layout } = props;
  const { t } = useTranslation();
  if (check.isBlocked) {
    return <WLockedTemporarilyLayout unlockAt={check.blockEnd} blockingDuration={check.blockingDuration} />;
  }
  return (
    <WPinCodeLayout
      {...layout}
      testIDScreen={testIDScreen}
      pin={check.pin}
      error={check.error}
      digitLength={check.length}
      onKeyPress={check.onKeyPress}
      header={<WPinTitle>{title ?? t('verify_pin.title')}</WPinTitle>}
      footer={
        <Box height={48} alignItems="center">
          {check.isChecking ? (
            <ActivityIndicator color={themeColors.primary100} testID={`${testIDScreen}.checking`} />
          ) : onForgotten ? (
            <WLink
              label={t('verify_pin.forgot_pin')}
              tapId={forgottenId}
              testID={`${testIDScreen}.forgot_pin.touch_area`}
              onPress={onForgotten}
            />
          ) : null}
        </Box>
      }
    />
  );
};
