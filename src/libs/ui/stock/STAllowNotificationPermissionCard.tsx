import { BellIcon } from 'phosphor-react-native/src/icons/Bell';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogUserTap } from '@/core/tracking';
import { openSettings } from '@/core/toast/openSettings';
import { permissions } from '@/platform/permissions';
import { Box } from '../atoms/Box';
import { TouchArea } from '../atoms/TouchArea';
import { STText } from './STText';

export interface STAllowNotificationPermissionCardProps {
  /** The screen that shows the card. */
  fromScreen: string;
  /** The name of the way to the settings in events. */
  buttonId?: string;
  texts?: { invitation: TextKey; action: TextKey };
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

const TEXTS = {
  invitation: 'stock.allow_notification_permission_card.turn_on_noti_to_receive_noti_from_mavelo',
  action: 'stock.allow_notification_permission_card.turn_on_now',
} as const;

/** Invites a customer who hasn't allowed notifications into the phone's settings. */
export const STAllowNotificationPermissionCard = memo(
  ({
    fromScreen,
    buttonId = 'open_settings',
    texts = TEXTS,
    backgroundColor = themeColors.surfacePrimary,
    containerStyle,
  }: STAllowNotificationPermissionCardProps) => {
    const { t } = useTranslation();
    const logUserTap = useLogUserTap();
    const invitation = t(texts.invitation);
    const turnOn = t(texts.action);
    const allow = async () => {
      logUserTap({ screen_name: fromScreen, label: turnOn, type: 'button', button_id: buttonId });
      // Where the phone still lets an app ask, that is the shorter way.
      if ((await permissions.request('notification')) !== 'granted') await openSettings();
    };
    return (
      <TouchArea
        accessibilityLabel="press-allow-notification"
        label={invitation}
        style={containerStyle}
        onPress={allow}
      >
        <Box flexDirection="row" gap={12} padding={16} borderRadius={16} backgroundColor={backgroundColor}>
          <BellIcon size={20} weight="fill" color={themeColors.primary100} />
          <STText flex={1}>
            {invitation}{' '}
            <STText semiBold color={themeColors.primary100}>
              {turnOn}
            </STText>
          </STText>
        </Box>
      </TouchArea>
    );
  },
);
