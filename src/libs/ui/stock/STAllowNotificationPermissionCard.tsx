import { BellIcon } from 'phosphor-react-native/src/icons/Bell';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/core/texts';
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
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Invites a customer who hasn't allowed notifications into the phone's settings. */
export const STAllowNotificationPermissionCard = memo(
  ({
    fromScreen,
    backgroundColor = themeColors.surfacePrimary,
    containerStyle,
  }: STAllowNotificationPermissionCardProps) => {
    const { t } = useTranslation();
    const logUserTap = useLogUserTap();
    const invitation = t('stock.allow_notification_permission_card.turn_on_noti_to_receive_noti_from_mavelo');
    const turnOn = t('stock.allow_notification_permission_card.turn_on_now');
    const allow = async () => {
      logUserTap({ screen_name: fromScreen, label: turnOn, type: 'button', button_id: 'open_settings' });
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
