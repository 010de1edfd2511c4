import { useUnreadNotificationCount } from '@/core/notifications';
import { themeColors } from '@/core/theme';
import { Box, Text } from '@/libs/ui';

/** How far the pill stands out at the right of the bell. */
const offsetOf = (count: number) => {
  if (count <= 9) return 4;
  return count <= 99 ? 8 : 12;
};

/** The number of unread notifications on the corner of a bell. */
export const NotificationBadge = () => {
  const count = useUnreadNotificationCount();
  if (count <= 0) return null;
  return (
    <Box
      position="absolute"
      top={count > 9 ? -4 : 0}
      right={-offsetOf(count)}
      minWidth={18}
      paddingHorizontal={4}
      borderRadius={9}
      alignItems="center"
      backgroundColor={themeColors.destructive}
    >
      <Text bold size={10} lineHeight={18} color={themeColors.white}>
        {count > 99 ? '99+' : count}
      </Text>
    </Box>
  );
};
