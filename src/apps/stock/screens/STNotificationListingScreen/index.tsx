import { ChecksIcon } from 'phosphor-react-native/src/icons/Checks';
import { usePushNotificationPermission, useSending } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showFailure } from '@/core/toast';
import {
  Box,
  FlashList,
  SCREEN_PADDING_HORIZONTAL,
  STAllowNotificationPermissionCard,
  STHeader,
  STSafeAreaView,
  STText,
  TouchArea,
  usePagedList,
} from '@/libs/ui';
import { STNotificationCard } from '../../components/home/STNotificationCard';
import { useNotificationList } from './useNotificationList';

const MarkAll = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <TouchArea
      accessibilityLabel="mark-all-as-read-stock-notification"
      flexDirection="row"
      alignItems="center"
      gap={8}
      onPress={onPress}
    >
      <ChecksIcon size={20} color={themeColors.primary100} />
      <STText color={themeColors.primary100}>{t('stock.stock_notification.no_unread')}</STText>
    </TouchArea>
  );
};

/** Everything that the stock section has told the customer. */
export const STNotificationListingScreen = () => {
  const { t } = useTranslation();
  const { isAllowedNotification } = usePushNotificationPermission();
  const list = useNotificationList();
  const [markAll] = useSending(() => list.handleMarkAllNotificationAsRead().catch(showFailure));
  const paged = usePagedList({
    pages: list.pages,
    isWide: true,
    emptyMessage: t('stock.stock_notification.no_notification'),
    testIDScreen: 'stock_notifications',
  });
  const isEmpty = list.notifications?.length === 0;
  return (
    <STSafeAreaView edges={['top', 'left', 'right']}>
      <STHeader
        title={t('stock.stock_notification.notification')}
        paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
        paddingBottom={12}
      >
        {list.unread > 0 ? <MarkAll onPress={() => void markAll()} /> : null}
      </STHeader>
      {isEmpty && !isAllowedNotification ? (
        <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
          <STAllowNotificationPermissionCard fromScreen="STNotificationListingScreen" />
        </Box>
      ) : null}
      <FlashList
        {...paged}
        ItemSeparatorComponent={undefined}
        data={list.notifications}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <STNotificationCard
            notification={item}
            fromScreen="noti_list"
            hideSeparatorLine={index === 0}
            isAllowedNotification={isAllowedNotification}
            onOpenNotification={list.onOpenNotification}
          />
        )}
      />
    </STSafeAreaView>
  );
};
