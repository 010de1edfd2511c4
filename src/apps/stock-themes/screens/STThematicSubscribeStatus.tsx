import { useEffect, useState } from 'react';
import { useStockSubcription } from '@/core/graphql';
import { popTo, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';
import { STErrorAlert } from '@/libs/ui';
import { readPayments, SUBSCRIBE_THEME } from '../api/subscriptions';
import { ThemeResult } from '../components/ThemeResult';

type Status = 'PENDING' | 'SUCCESS' | 'FAILED';

/** The socket tells at once. News may be lost, so the payment is also looked up from time to time, in ms. */
const LOOK_UP = 5000;

const usePaymentStatus = () => {
  const { theme, subscriptionContent, transactionId } = useRouteParams('STThematicSubscribeStatus');
  const logEvent = useLogEvent();
  const [status, setStatus] = useState<Status>('PENDING');
  const latest = useLatest((news?: string | null) => {
    if (status !== 'PENDING' || (news !== 'SUCCESS' && news !== 'FAILED')) return;
    setStatus(news);
    logEvent('thematic_subscribe_theme_completed', {
      theme_id: theme.id,
      theme_name: theme.name,
      subscription_plan: subscriptionContent.chosenPlan,
      status: news,
    });
  });
  useStockSubcription(SUBSCRIBE_THEME, {
    onData: ({ data }) => latest.current(data.data?.theme_subscribed?.status),
  });
  useEffect(() => {
    if (status !== 'PENDING') return undefined;
    const timer = setInterval(async () => {
      const payments = await readPayments(theme.id ?? '');
      latest.current(payments?.find(({ id }) => id === transactionId)?.status);
    }, LOOK_UP);
    return () => clearInterval(timer);
  }, [status, theme.id, transactionId, latest]);
  return status;
};

const TITLES = {
  PENDING: 'stock.thematic_subscribe_status.pending_label',
  SUCCESS: 'stock.thematic_subscribe_status.success_label',
  FAILED: 'stock.thematic_subscribe_status.failed_label',
} as const;

/** Whether the payment for a subscription went well. */
export const STThematicSubscribeStatus = () => {
  const { t } = useTranslation();
  const { theme, subscriptionContent: content, transactionId } = useRouteParams('STThematicSubscribeStatus');
  const status = usePaymentStatus();
  const [isTold, setIsTold] = useState(false);
  return (
    <>
      <ThemeResult
        logo={theme.logo_url}
        isDone={status === 'SUCCESS'}
        title={t(TITLES[status])}
        amount={content.subscriptionPrice}
        facts={[
          [t('stock.thematic_order_result.theme'), theme.name ?? ''],
          [
            t('stock.thematic_subscribe_status.subscription_order_id'),
            transactionId.slice(-8).toUpperCase() || '--',
          ],
          [t('stock.thematic_subscribe_confirm.subscription_date'), content.subscriptionDate],
          [t('stock.thematic_subscribe_confirm.subscription_expired_date'), content.subscriptionExpiredDate],
          [t('stock.thematic_subscribe_confirm.minus_from_buying_power'), `-${content.subscriptionPrice}`],
        ]}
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
        visible={status === 'FAILED' && !isTold}
        title={t('stock.subscribe_theme.error.buying_power_not_enough.title')}
        message={t('stock.subscribe_theme.error.buying_power_not_enough.content')}
        ctaTitle={t('stock.subscribe_theme.error.buying_power_not_enough.cta')}
        onRequestClose={() => setIsTold(true)}
        onBack={() => popTo('STThematicSubscribeConfirmScreen')}
      />
    </>
  );
};
