import { ChecksIcon } from 'phosphor-react-native/src/icons/Checks';
import { useEffect, useState } from 'react';
import { initCleverTapAppInbox } from '@/core/notifications';
import { store, useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { markAsReadAppInbox } from '@/core/tracking/engagement';
import { Box, NavigationBar, SwipePages, Text, TouchArea, WTabBar } from '@/libs/ui';
import { useMarkAsRead } from '../../api/notifications';
import { NewsList } from '../../components/notifications/NewsList';
import { TransactionList } from '../../components/notifications/TransactionList';
import { markInboxRead } from '../../state';

const ID = 'notification_center_screen';

const useTabs = () => {
  const { t } = useTranslation();
  const { transaction, update, cleverTap } = useAppSelector((state) => state.notification);
  const titled = (title: string, unread = 0) => (unread ? `${title} (${unread})` : title);
  return [
    { key: 'transaction', title: titled(t('notification_center.transaction'), transaction.unread) },
    { key: 'update', title: titled(t('notification_center.update'), update.unread) },
    { key: 'news', title: titled(t('notification_center.news'), cleverTap.unread) },
  ];
};

/** The inbox is marked at once, the rest when the server has done it. */
const useReadAll = () => {
  const dispatch = useAppDispatch();
  const { markAll } = useMarkAsRead();
  return () => {
    void markAll();
    const { docs = [] } = store.getState().notification.cleverTap;
    for (const { id, isRead } of docs) if (isRead === false) markAsReadAppInbox(id);
    dispatch(markInboxRead());
  };
};

const ReadAll = () => {
  const { t } = useTranslation();
  return (
    <TouchArea
      flexDirection="row"
      alignItems="center"
      accessibilityLabel="read_all"
      testID={`${ID}.read_all.touch_area`}
      onPress={useReadAll()}
    >
      <ChecksIcon size={18} color={themeColors.primary100} />
      <Text
        semiBold
        size={12}
        lineHeight={18}
        marginLeft={4}
        color={themeColors.primary100}
        testID={`${ID}.read_all.text`}
      >
        {t('notification_center.read_all')}
      </Text>
    </TouchArea>
  );
};

interface NotificationCenterScreenProps {
  route: { params?: { tabIndex?: number } };
}

/** What the customer was told: about money, about everything else, and what the company sends to many. */
export const NotificationCenterScreen = ({ route }: NotificationCenterScreenProps) => {
  const { t } = useTranslation();
  const [index, setIndex] = useState(route.params?.tabIndex ?? 0);
  const [opened, setOpened] = useState([index]);
  if (!opened.includes(index)) setOpened([...opened, index]);
  const isOpened = (place: number) => opened.includes(place);
  useEffect(() => void initCleverTapAppInbox().catch(() => undefined), []);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('notification_center.title')}
        right={<ReadAll />}
        centerTitle={false}
        testIDScreen={ID}
      />
      <WTabBar
        slideTab
        navigationState={{ index, routes: useTabs() }}
        setIndex={setIndex}
        testIDScreen={ID}
      />
      <SwipePages index={index} onChangeIndex={setIndex}>
        <Box flex={1}>{isOpened(0) ? <TransactionList category="TRANSACTIONAL" /> : null}</Box>
        <Box flex={1}>{isOpened(1) ? <TransactionList category="UPDATE" /> : null}</Box>
        <Box flex={1}>{isOpened(2) ? <NewsList /> : null}</Box>
      </SwipePages>
    </Box>
  );
};
