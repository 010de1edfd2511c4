import { useFocusEffect } from '@react-navigation/native';
import { ChecksIcon } from 'phosphor-react-native/src/icons/Checks';
import { memo, useCallback } from 'react';
import { usePushNotificationPermission } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import {
  Box,
  HStack,
  SCREEN_PADDING_HORIZONTAL,
  STAllowNotificationPermissionCard,
  STText,
  TouchArea,
  WListState,
  WPlaceholderRows,
} from '@/libs/ui';
import { useStockNotification } from '../../api/notifications';
import { STNotificationCard } from './STNotificationCard';

const HOME = 'STHomeScreen';

const NothingNew = ({ isAllowedNotification }: { isAllowedNotification: boolean }) => {
  const { t } = useTranslation();
  if (!isAllowedNotification)
    return (
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        <STAllowNotificationPermissionCard fromScreen={HOME} />
      </Box>
    );
  return (
    <HStack justifyContent="center" gap={8}>
      <ChecksIcon size={20} color={themeColors.text40} />
      <STText semiBold color={themeColors.text40}>
        {t('stock.homepage.seen_all_notification')}
      </STText>
    </HStack>
  );
};

/** What the section has told the customer since the last look, above the news. */
export const STNotificationHomepage = memo(({ refreshing }: { refreshing: boolean }) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { isAllowedNotification } = usePushNotificationPermission();
  const notifications = useStockNotification();
  const { stockNotification, stockNotificationState, getStockNotificationUnread } = notifications;
  const load = useCallback(() => void getStockNotificationUnread(), [getStockNotificationUnread]);
  useFocusEffect(
    useCallback(() => {
      if (!refreshing) load();
    }, [load, refreshing]),
  );
  const count = notifications.stockNotificationUnreadCount;

  const openAll = () => {
    logEvent('stock_noti_list');
    navigate('STNotificationListingScreen');
  };
  return (
    <Box backgroundColor={themeColors.background700}>
      <HStack padding={SCREEN_PADDING_HORIZONTAL} paddingBottom={stockNotification.length ? 0 : 12}>
        <STText bold size={16} lineHeight={24}>
          {t('stock.homepage.new_notification', { unreadCount: count ? `(${count})` : '' }).trim()}
        </STText>
        <TouchArea accessibilityLabel="open-all-notifications" onPress={openAll}>
          <STText semiBold color={themeColors.primary100}>
            {t('stock.st_all')}
          </STText>
        </TouchArea>
      </HStack>
      {stockNotification.map((notification, index) => (
        <STNotificationCard
          key={notification.id}
          notification={notification}
          fromScreen={HOME}
          hideSeparatorLine={index === 0}
          isAllowedNotification={isAllowedNotification}
        />
      ))}
      {stockNotification.length ? null : stockNotificationState === 'read' ? (
        <NothingNew isAllowedNotification={isAllowedNotification} />
      ) : (
        <WListState
          state={stockNotificationState}
          onRetry={load}
          placeholder={<WPlaceholderRows count={1} />}
          paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
          testIDScreen="stock_home"
        />
      )}
      <Box height={5} marginTop={16} backgroundColor={themeColors.sectionHeaderBackground} />
      <STText bold size={16} lineHeight={24} marginTop={16} marginLeft={SCREEN_PADDING_HORIZONTAL}>
        {t('stock.homepage.news')}
      </STText>
    </Box>
  );
});
