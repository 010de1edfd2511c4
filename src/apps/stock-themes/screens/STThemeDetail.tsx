/*
 * Puts together the detail page of a theme from four separate readings: the theme itself, the
 * basket, the rebalance schedules and the payments. The theme decides whether the page or a
 * loading, empty or error state is shown; the other three may arrive later, and the sections cope
 * with their absence. Scrolling and layout events go to one hook that logs which section comes
 * into view. A payment that is still under way is watched until it ends, and then the theme is
 * read again.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { ST_THEME_DETAIL_SECTION } from '@/core/constants/stock';
import { useStockSubcription } from '@/core/graphql';
import { useFocusedRead, useMissing, useWhile } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useCheckSectionInViewPortLogic } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';
import {
  Box,
  Later,
  RefreshControl,
  ScrollView,
  STLoading,
  STPopupMessage,
  STSafeAreaView,
  WListState,
} from '@/libs/ui';
import { getThemeSubscriptionTransactions, SUBSCRIBE_THEME } from '../api/subscriptions';
import { getRebalanceSchedules, getThemeBasket, getThemeInfo, type Theme } from '../api/theme';
import { STBasketPerformance } from '../components/STBasketPerformance';
import { STHistoricalPerformance } from '../components/STHistoricalPerformance';
import { STRebalanceHistory } from '../components/STRebalanceHistory';
import { STDescription } from '../components/STDescription';
import { STFooter } from '../components/STFooter';
import { ThemeHeader } from '../components/ThemeHeader';
import { ThemePlaceholder } from '../components/ThemePlaceholder';
import { STThemePortfolio } from '../components/STThemePortfolio';
import { STHeaderWarning } from '../components/STHeaderWarning';
import { useCancelling } from '../logic/useCancelling';

/** Header and footer. */
const FRAME = 64;

/** The room of the floating button, which would cover the end of the page. */
const FLOATING = 56;

/**
 * A subscription with an unsubscribed_at date counts as not subscribed, even though the theme
 * still carries it. Shared by both events, so that viewing and scrolling report the same facts.
 */
const factsOf = (theme: Theme) => ({
  theme_name: theme.name,
  is_subscribed: !!theme.subscription && !theme.subscription.unsubscribed_at,
  is_invested: !!theme.theme_basket,
});

const useThemeInfo = () => {
  const { themeId, fromScreen } = useRouteParams('STThemeDetail');
  const logEvent = useLogEvent();
  const { height } = useWindowDimensions();
  const { data, ...reading } = useFocusedRead(() => getThemeInfo(themeId));
  const theme = data?.theme;
  // Holds the latest theme for the scroll callback, which can thus report current facts whichever
  // render it stems from.
  const shown = useRef<Theme>(undefined);
  // The ref is set before the early return, so it is also emptied when there is no theme. The view
  // is logged once a theme is there and again whenever a reading brings a new object.
  useEffect(() => {
    shown.current = theme;
    if (!theme) return;
    const facts = { theme_id: themeId, ...factsOf(theme), from_screen: fromScreen };
    logEvent('thematic_view_theme_detail', facts);
  }, [logEvent, theme, themeId, fromScreen]);

  // The frame is taken off the window's height, since header and footer hide that much of the
  // page: of 800 points, 736 count as visible.
  const { handleScrollEvent, handleChangeLayout } = useCheckSectionInViewPortLogic(
    height - FRAME,
    true,
    (section_name) => {
      if (!shown.current) return;
      const facts = { theme_id: themeId, ...factsOf(shown.current), section_name };
      logEvent('thematic_scroll_theme_detail', facts);
    },
  );
  return { ...reading, theme, handleScrollEvent, handleChangeLayout };
};

interface PaymentProps {
  /** How the last payment stands. */
  payment?: string | null;
  /**
   * Serves both the socket message and the repeated asking. It brings the new status in through
   * the payment prop, so this component never sets the status itself.
   */
  lookUp: () => Promise<void>;
  /** Reads anew what the payment has changed. */
  onEnd: () => void;
}

/** A customer may have come here while the payment was under way, and reads then that it went well. */
const STPopupEvent = ({ payment, lookUp, onEnd }: PaymentProps) => {
  const { t } = useTranslation();
  // Only the ends have fixed names.
  const isPaying = !!payment && payment !== 'SUCCESS' && payment !== 'FAILED';
  // Remembers that a payment was seen under way. It stays true after the end, which is what tells
  // an end that was waited for from one that was already past when the page opened.
  const [isAwaited, setIsAwaited] = useState(false);
  // Setting state while rendering is allowed in React for the component's own state; the guard on
  // isAwaited keeps it from looping.
  if (isPaying && !isAwaited) setIsAwaited(true);
  // If the first status read is "SUCCESS", isAwaited is false and nothing happens. If a status
  // under way comes first and "SUCCESS" after it, this turns true, the theme is read again and the
  // popup opens. "FAILED" also leads to the new reading, but to no popup.
  const isOver = isAwaited && !isPaying && !!payment;
  // The parent passes a new onEnd with each render. Through the ref the effect can leave it out of
  // its dependencies and runs just when isOver changes.
  const latest = useLatest(onEnd);
  useEffect(() => {
    if (isOver) latest.current();
  }, [isOver, latest]);
  // The message is taken as a mere signal and its content isn't used, as it may concern another
  // payment. Without a payment under way there is no subscription.
  useStockSubcription(SUBSCRIBE_THEME, { skip: !isPaying, onData: () => void lookUp() });
  // News don't reach a phone that sleeps.
  useWhile(isPaying, lookUp);
  return (
    <STPopupMessage
      visible={isAwaited && payment === 'SUCCESS'}
      title={t('stock.theme_detail.popup.subscribe_sucess.title')}
      description={t('stock.theme_detail.popup.subscribe_sucess.content')}
      onClose={() => setIsAwaited(false)}
    />
  );
};

/** Everything about a basket of stocks, and all that a customer can do with it. */
export const STThemeDetail = () => {
  const { t } = useTranslation();
  // What is left over holds the scroll and layout handlers as well as the theme's refresh, which
  // is why refresh is called on scrolling below.
  const { theme, state, refreshing, retry, ...scrolling } = useThemeInfo();
  const { themeId } = useRouteParams('STThemeDetail');
  const basket = useFocusedRead(() => getThemeBasket(themeId));
  const schedules = useFocusedRead(() => getRebalanceSchedules(themeId));
  // Used twice: the status of the first entry is taken as that of the last payment and drives the
  // popup, and a list that isn't empty tells the performance section that the customer has paid.
  const payments = useFocusedRead(() => getThemeSubscriptionTransactions(themeId));
  // One of them may be under way.
  useMissing(!payments.data, payments.repeat);
  // Shared by pulling down and by useCancelling. It reads the theme and the basket side by side,
  // while the spinner follows the reading of the theme alone.
  const refresh = () => void Promise.all([scrolling.refresh(), basket.refresh()]);
  const cancelling = useCancelling(theme, refresh);
  // Wraps a section so that its position and height are reported at the first layout and whenever
  // they change, for instance when late data makes it grow. The constants passed as names must
  // equal the keys of ST_THEME_DETAIL_SECTION, as the parameter's type demands.
  const section = (name: keyof typeof ST_THEME_DETAIL_SECTION, children: ReactNode) => (
    <Box
      onLayout={({ nativeEvent: { layout } }) =>
        scrolling.handleChangeLayout(name, { offsetY: layout.y, height: layout.height })
      }
    >
      {children}
    </Box>
  );
  return (
    <STSafeAreaView>
      <ThemeHeader theme={theme} isLoading={state === 'loading'} cancelling={cancelling} />
      {theme ? (
        <ScrollView
          contentContainerStyle={{ paddingHorizontal: 24, paddingTop: 12, paddingBottom: FLOATING }}
          scrollEventThrottle={16}
          onScroll={scrolling.handleScrollEvent}
          refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
        >
          {section(
            ST_THEME_DETAIL_SECTION.HEADER_WARNING,
            <STHeaderWarning theme={theme} basket={basket.data} schedules={schedules.data} />,
          )}
          {section(
            ST_THEME_DETAIL_SECTION.HISTORICAL_PERFORMANCE,
            <STHistoricalPerformance theme={theme} basket={basket.data} />,
          )}
          <Later>
            {section(
              ST_THEME_DETAIL_SECTION.BASKET_PERFORMANCE,
              <STBasketPerformance theme={theme} basket={basket} hasPaid={!!payments.data?.length} />,
            )}
            {section(
              ST_THEME_DETAIL_SECTION.THEME_PORTFOLIO,
              <STThemePortfolio theme={theme} items={basket.data?.basket?.basket_portfolio_items} />,
            )}
            {section(
              ST_THEME_DETAIL_SECTION.REBALANCE_HISTORY,
              <STRebalanceHistory theme={theme} schedules={schedules} />,
            )}
            {section(ST_THEME_DETAIL_SECTION.DESCRIPTION, <STDescription theme={theme} />)}
          </Later>
        </ScrollView>
      ) : (
        <WListState
          flex={1}
          padding={24}
          state={state}
          what={t('stock.theme_detail.name')}
          placeholder={<ThemePlaceholder />}
          emptyMessage={t('stock.theme_detail.not_found')}
          onRetry={retry}
          testIDScreen="st_theme_detail"
        />
      )}
      {theme && <STFooter theme={theme} basket={basket.data} />}
      <STPopupEvent payment={payments.data?.[0]?.status} lookUp={payments.retry} onEnd={() => void retry()} />
      {cancelling.isSending && <STLoading />}
    </STSafeAreaView>
  );
};
