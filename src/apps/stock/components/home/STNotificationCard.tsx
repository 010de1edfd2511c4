import { InfinityIcon } from 'phosphor-react-native/src/icons/Infinity';
import { TrendDownIcon } from 'phosphor-react-native/src/icons/TrendDown';
import { TrendUpIcon } from 'phosphor-react-native/src/icons/TrendUp';
import { TrophyIcon } from 'phosphor-react-native/src/icons/Trophy';
import { memo } from 'react';
import { handleStockDeepLink } from '@/core/links';
import { fromNowFormat } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { normalizeDate } from '@/core/utils';
import { Box, Center, STAllowNotificationPermissionCard, STText, TouchArea } from '@/libs/ui';
import { useStockNotification, type StockNotification } from '../../api/notifications';
import { signOf, withoutPictographs } from '../../logic/notificationHeading';

const HOME = 'STHomeScreen';

const BrokerMark = () => (
  <STText extraBold size={12} lineHeight={16} color={themeColors.primary100}>
    ACBS
  </STText>
);

const SIGNS = {
  gain: { Icon: TrendUpIcon, color: 'positive100', ground: 'positive10' },
  loss: { Icon: TrendDownIcon, color: 'destructive', ground: 'destructive10' },
  praise: { Icon: TrophyIcon, color: 'positive100', ground: 'positive10' },
  broker: { Icon: BrokerMark, color: 'primary100', ground: 'primary10' },
  other: { Icon: InfinityIcon, color: 'primary100', ground: 'primary10' },
} as const;

export interface STNotificationCardProps {
  notification: StockNotification;
  /** The screen that shows the card, or a short name of its list. */
  fromScreen: string;
  /** For the first card of a list. */
  hideSeparatorLine?: boolean;
  isAllowedNotification: boolean;
  onOpenNotification?: (notification: StockNotification) => void;
}

/** What the stock section tells the customer: a press reads it and opens what it is about. */
export const STNotificationCard = memo((props: STNotificationCardProps) => {
  const { notification, fromScreen, hideSeparatorLine, isAllowedNotification, onOpenNotification } = props;
  const { id, read, headings, contents, app_url, created_at } = notification;
  const { language } = useTranslation();
  const logEvent = useLogEvent();
  const { markAsReadNotification } = useStockNotification();
  const in_ = language === 'en' ? 'en' : 'vi';
  const heading = headings?.[in_] ?? '';
  const { Icon, color, ground } = SIGNS[signOf(headings?.vi ?? heading)];
  const isPlain = fromScreen === HOME || read;
  const asksToAllow = !isAllowedNotification && !!hideSeparatorLine;

  const open = () => {
    logEvent('stock_noti_open', { from_screen: fromScreen });
    onOpenNotification?.(notification);
    void markAsReadNotification({ variables: { input: { ids: [id] } } }).catch(() => undefined);
    if (app_url) handleStockDeepLink(app_url);
  };
  return (
    <TouchArea
      accessibilityLabel="open-stock-notification"
      label={heading}
      ownButton={asksToAllow ? withoutPictographs(heading) : undefined}
      flexDirection="row"
      gap={12}
      paddingHorizontal={16}
      paddingBottom={16}
      backgroundColor={isPlain ? themeColors.background700 : themeColors.surfacePrimary}
      onPress={open}
    >
      <Center
        width={40}
        height={40}
        marginTop={16}
        borderRadius={20}
        backgroundColor={isPlain ? themeColors[ground] : themeColors.background700}
      >
        <Icon size={20} weight="bold" color={themeColors[color]} />
      </Center>
      <Box
        flex={1}
        gap={4}
        paddingTop={16}
        borderTopWidth={hideSeparatorLine ? 0 : 1}
        borderTopColor={themeColors.borderBottomTabBar}
      >
        <STText semiBold size={16} lineHeight={24}>
          {withoutPictographs(heading)}
        </STText>
        <STText>{contents?.[in_]}</STText>
        <STText size={12} lineHeight={16} color={themeColors.text60}>
          {created_at ? fromNowFormat(normalizeDate(created_at)) : ''}
        </STText>
        {asksToAllow ? (
          <STAllowNotificationPermissionCard
            fromScreen={fromScreen === HOME ? HOME : 'STNotificationListingScreen'}
          />
        ) : null}
      </Box>
    </TouchArea>
  );
});
