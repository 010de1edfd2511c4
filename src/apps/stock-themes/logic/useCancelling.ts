import { useState } from 'react';
import { useSending } from '@/core/hooks';
import { useLogEvent } from '@/core/tracking';
import { cancelSubscription, type Theme } from '../api/theme';
import { planOf } from './basketOrder';
import { showRefusal } from './showRefusal';

/** The sheet goes before the question comes, in ms. */
const SHEET_GOES = 300;

/** The way out of a subscription: the menu, the question, and that it is done. */
export const useCancelling = (theme: Theme | undefined, refresh: () => void) => {
  const logEvent = useLogEvent();
  const [step, setStep] = useState<'menu' | 'question' | 'done'>();
  const facts = theme && {
    theme_id: theme.id,
    theme_name: theme.name,
    subscription_plan: planOf(theme),
    is_invested: !!theme.theme_basket,
  };
  const [onCancelSubscription, isSending] = useSending(async () => {
    setStep(undefined);
    const { isDone, error, reason } = await cancelSubscription(theme?.id ?? '');
    logEvent('thematic_cancel_subscription_completed', facts);
    if (isDone) setStep('done');
    else showRefusal(error, reason);
    refresh();
  });
  const ask = () => {
    logEvent('thematic_click_cancel_subscription', facts);
    setStep(undefined);
    setTimeout(() => setStep('question'), SHEET_GOES);
  };
  return {
    step,
    open: () => setStep('menu'),
    close: () => setStep(undefined),
    ask,
    onCancelSubscription,
    isSending,
  };
};
