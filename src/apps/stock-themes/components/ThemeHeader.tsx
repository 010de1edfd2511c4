import { DotsThreeIcon } from 'phosphor-react-native/src/icons/DotsThree';
import { ProhibitIcon } from 'phosphor-react-native/src/icons/Prohibit';
import { useState } from 'react';
import { LABEL_DEFAULT_VALUE } from '@/core/constants/stock';
import { useSending } from '@/core/hooks';
import { t, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { formatLastDay } from '@/core/utils';
import {
  Box,
  CircleButton,
  STBottomMenuItem,
  STBottomSheet,
  STHeader,
  STLoading,
  STPopupMessage,
  STText,
} from '@/libs/ui';
import { cancelSubscription, type Theme } from '../api/theme';
import { planOf } from '../logic/basketOrder';
import { showRefusal } from '../logic/showRefusal';
import { saleDateOf } from '../logic/subscription';

/** The sheet goes before the question comes, in ms. */
const SHEET_GOES = 300;

/** The way out of a subscription: the menu, the question, and that it is done. */
const useCancelling = (theme: Theme | undefined, refresh: () => void) => {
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

/** What cancelling means: one that could not be renewed has ended already. */
const consequenceOf = (theme: Theme) => {
  const endDate = formatLastDay(theme.subscription?.ended_at);
  if (theme.is_forced_selling)
    return t('stock.theme_detail.basket_performance.force_selling_warning', { date: saleDateOf(theme) });
  return theme.theme_basket
    ? t('stock.theme_detail.header.cancel_subscription_description_with_invested', { endDate })
    : t('stock.theme_detail.header.cancel_subscription_description', { endDate });
};

interface ThemeHeaderProps {
  theme?: Theme;
  isLoading: boolean;
  refresh: () => void;
}

/** What the theme is called, who offers it, and how its subscription is cancelled. */
export const ThemeHeader = ({ theme, isLoading, refresh }: ThemeHeaderProps) => {
  const { t } = useTranslation();
  const { step, open, close, ask, onCancelSubscription, isSending } = useCancelling(theme, refresh);
  const { subscription } = theme ?? {};
  const unknown = isLoading ? '' : LABEL_DEFAULT_VALUE;
  return (
    <Box paddingHorizontal={24} paddingBottom={12}>
      <STHeader title={theme?.name ?? unknown} titleSize={20}>
        {subscription && !subscription.unsubscribed_at ? (
          <CircleButton
            accessibilityLabel="show-menu"
            spokenLabel={t('stock.theme_detail.header.menu')}
            onPress={open}
          >
            <DotsThreeIcon size={20} weight="bold" color={themeColors.text100} />
          </CircleButton>
        ) : null}
      </STHeader>
      <STText size={12} lineHeight={18} color={themeColors.text60}>
        {theme ? t('stock.theme_detail.header.provided_by', { name: theme.supplier?.name ?? '' }) : unknown}
      </STText>
      <STBottomSheet
        visible={step === 'menu'}
        title={t('stock.theme_detail.header.theme', { name: theme?.name ?? '' })}
        onClose={close}
      >
        <STBottomMenuItem
          icon={<ProhibitIcon size={20} color={themeColors.destructive} />}
          title={t('stock.theme_detail.header.cancel')}
          onPress={ask}
        />
      </STBottomSheet>
      <STPopupMessage
        visible={step === 'question'}
        title={t('stock.theme_detail.header.cancel_subscription_label')}
        description={theme && consequenceOf(theme)}
        buttonType="destructive"
        buttonLabel={t('stock.theme_detail.header.cancel')}
        secondaryButtonLabel={t('stock.theme_detail.header.no_cancel_label')}
        onPressButton={() => void onCancelSubscription()}
        onPressSecondaryButton={close}
        onClose={close}
      />
      <STPopupMessage
        visible={step === 'done'}
        title={t('stock.theme_detail.header.has_canceled_subscription_label')}
        description={t('stock.theme_detail.header.has_canceled_subscription_description')}
        onClose={close}
      />
      {isSending && <STLoading />}
    </Box>
  );
};
