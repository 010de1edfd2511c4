import { NotificationIcon } from '@/assets/icons/NotificationIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, getHeight, Text } from '@/libs/ui';

export const EmptyNotification = () => {
  const { t } = useTranslation();
  return (
    <Box
      alignItems="center"
      marginTop={getHeight(12)}
      paddingHorizontal={24}
      testID="notification_center_screen.empty_wrapper.box"
    >
      <NotificationIcon />
      <Text
        marginTop={12}
        textAlign="center"
        color={themeColors.text60}
        testID="notification_center_screen.empty_content.text"
      >
        {t('notification_center.empty_notification')}
      </Text>
    </Box>
  );
};
