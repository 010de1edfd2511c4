/*
 * Waits for the payment of a theme subscription to end and shows how it went. A message from the
 * socket or a timer starts a look-up of the theme's payments, in which the own one is found by its
 * transaction id. Only that record can move the status from PENDING to SUCCESS or FAILED, and
 * after that it stays. The status picks the title, the facts and the warning, and a lack of money
 * additionally opens an alert that leads back to the confirmation.
 */
import { useEffect, useState } from 'react';
import { STThemeSubscribeFailedReason } from '@/core/constants/stock';
import { useStockSubcription } from '@/core/graphql';
import { popTo, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';
import { STErrorAlert } from '@/libs/ui';
import { getThemeSubscriptionTransactions, SUBSCRIBE_THEME } from '../api/subscriptions';
import type { Fact } from '../components/OrderFacts';
import { ThemeResult } from '../components/ThemeResult';

/**
 * Narrower than what the server sends: there any other word, or none, means that the payment
 * hasn't ended.
 */
type Status = 'PENDING' | 'SUCCESS' | 'FAILED';

/**
 * The socket tells at once that some payment has ended, not which one: the own payment is looked up then. News may be
 * lost, so it is also looked up from time to time, in ms.
 */
const LOOK_UP = 5000;

const useSubscribeTheme = () => {
  const { theme, subscriptionContent, transactionId } = useRouteParams('STThematicSubscribeStatus');
  const logEvent = useLogEvent();
  const [status, setStatus] = useState<Status>('PENDING');
  const [reason, setReason] = useState<string>();
  // Both guards matter. Anything but the two end states is ignored, so the waiting goes on, and
  // once an end has been rendered later answers change nothing and log nothing. A reason is kept
  // for a failure alone.
  const latest = useLatest((news?: string | null, why?: string | null) => {
    if (status !== 'PENDING' || (news !== 'SUCCESS' && news !== 'FAILED')) return;
    if (news === 'FAILED' && why) setReason(why);
    setStatus(news);
    logEvent('thematic_subscribe_theme_completed', {
      theme_id: theme.id,
      theme_name: theme.name,
      subscription_plan: subscriptionContent.chosenPlan,
      status: news,
    });
  });
  // A failed read or a payment that isn't listed yet yields undefined, which the function above
  // ignores, so the next look-up simply tries again. The reason comes from the message, not from
  // the record: a failure found by the timer has none and shows no alert.
  const lookUp = useLatest(async (why?: string | null) => {
    const payments = await getThemeSubscriptionTransactions(theme.id ?? '');
    latest.current(payments?.find(({ id }) => id === transactionId)?.status, why);
  });
  useStockSubcription(SUBSCRIBE_THEME, {
    onData: ({ data }) => void lookUp.current(data.data?.theme_subscribed?.failed_reason),
  });
  // Runs while the payment is pending, with the first look-up after one full interval. The cleanup
  // stops the timer as soon as the status changes or the screen goes. Calling through the ref lets
  // the timer use the latest look-up without being restarted on each render.
  useEffect(() => {
    if (status !== 'PENDING') return undefined;
    const timer = setInterval(() => void lookUp.current(), LOOK_UP);
    return () => clearInterval(timer);
  }, [status, lookUp]);
  return { status, reason };
};

/**
 * Has the same three keys as the status, so the title is found without a default.
 */
const TITLES = {
  PENDING: 'stock.thematic_subscribe_status.pending_label',
  SUCCESS: 'stock.thematic_subscribe_status.success_label',
  FAILED: 'stock.thematic_subscribe_status.failed_label',
} as const;

/** Whether the payment for a subscription went well. */
export const STThematicSubscribeStatus = () => {
  const { t } = useTranslation();
  const { theme, subscriptionContent: content, transactionId } = useRouteParams('STThematicSubscribeStatus');
  const { status, reason } = useSubscribeTheme();
  // The reason remains in the state after the alert was closed, so a flag of its own keeps the
  // alert from coming back.
  const [isTold, setIsTold] = useState(false);
  // The id is shortened to its last eight characters: "ab12cd34ef56" is shown as "CD34EF56". An
  // empty id gives dashes, for which || is needed, as ?? would let the empty string through.
  const facts: Fact[] = [
    [t('stock.thematic_order_result.theme'), theme.name ?? ''],
    [
      t('stock.thematic_subscribe_status.subscription_order_id'),
      transactionId.slice(-8).toUpperCase() || '--',
    ],
  ];
  // Without the payment there is no subscription, and no money has left.
  if (status !== 'FAILED')
    facts.push(
      [t('stock.thematic_subscribe_confirm.subscription_package'), content.subscriptionPackage],
      [t('stock.thematic_subscribe_confirm.subscription_date'), content.subscriptionDate],
      [t('stock.thematic_subscribe_confirm.subscription_expired_date'), content.subscriptionExpiredDate],
      [t('stock.thematic_subscribe_confirm.minus_from_buying_power'), `-${content.subscriptionPrice}`],
    );
  return (
    <>
      <ThemeResult
        logo={theme.logo_url}
        result={status}
        title={t(TITLES[status])}
        amount={content.subscriptionPrice}
        facts={facts}
        warning={
          status === 'FAILED'
            ? undefined
            : t('stock.thematic_subscribe_status.warning_content', {
                expiredDate: content.subscriptionExpiredDate,
              })
        }
        buttonTitle={t('stock.thematic_subscribe_status.see_theme')}
        buttonId="see-theme"
      />
      <STErrorAlert
        visible={reason === STThemeSubscribeFailedReason.BUYING_POWER_NOT_ENOUGH && !isTold}
        title={t('stock.subscribe_theme.error.buying_power_not_enough.title')}
        message={t('stock.subscribe_theme.error.buying_power_not_enough.content')}
        ctaTitle={t('stock.subscribe_theme.error.buying_power_not_enough.cta')}
        onRequestClose={() => setIsTold(true)}
        onBack={() => popTo('STThematicSubscribeConfirmScreen')}
      />
    </>
  );
};
