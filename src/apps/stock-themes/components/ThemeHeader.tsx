/*
 * Draws the theme's name and supplier, and leads through cancelling its subscription. The flow
 * itself lives in `useCancelling`, which the caller runs and passes in; here its `step` picks what
 * is visible: the menu, the question or the confirmation. Since `step` holds one value, no two of
 * them show together. The menu button appears while there is a subscription that hasn't been
 * cancelled yet.
 */
import { DotsThreeIcon } from 'phosphor-react-native/src/icons/DotsThree';
import { ProhibitIcon } from 'phosphor-react-native/src/icons/Prohibit';
import { LABEL_DEFAULT_VALUE } from '@/core/constants/stock';
import { t, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatLastDay } from '@/core/utils';
import {
  Box,
  CircleButton,
  STBottomMenuItem,
  STBottomSheet,
  STHeader,
  STPopupMessage,
  STText,
} from '@/libs/ui';
import type { Theme } from '../api/theme';
import { saleDateOf } from '../logic/subscription';
import type { useCancelling } from '../logic/useCancelling';

/** What cancelling means: one that could not be renewed has ended already. */
const consequenceOf = (theme: Theme) => {
  // This is a plain function and not a component, so it uses the `t` imported from the texts,
  // while the component below shadows it with the one from its hook.
  const endDate = formatLastDay(theme.subscription?.ended_at);
  // Comes before the question of a basket: with a forced sale the text names the sale date, and
  // the end date no longer matters.
  if (theme.is_forced_selling)
    return t('stock.theme_detail.basket_performance.force_selling_warning', { date: saleDateOf(theme) });
  return theme.theme_basket
    ? t('stock.theme_detail.header.cancel_subscription_description_with_invested', { endDate })
    : t('stock.theme_detail.header.cancel_subscription_description', { endDate });
};

interface ThemeHeaderProps {
  /**
   * Missing while it loads and also when loading has failed to bring one; `isLoading` tells the
   * two apart.
   */
  theme?: Theme;
  isLoading: boolean;
  cancelling: ReturnType<typeof useCancelling>;
}

/** What the theme is called, who offers it, and how its subscription is cancelled. */
export const ThemeHeader = ({ theme, isLoading, cancelling }: ThemeHeaderProps) => {
  const { t } = useTranslation();
  const { step, open, close, ask, onCancelSubscription } = cancelling;
  // The empty object lets the destructuring work without a theme; `subscription` is then undefined
  // and the menu button stays away.
  const { subscription } = theme ?? {};
  // Stands in for the name and the supplier: blank while loading, so that no default label flashes
  // up before the theme is there.
  const unknown = isLoading ? '' : LABEL_DEFAULT_VALUE;
  return (
    <Box paddingHorizontal={24} paddingBottom={12}>
      <STHeader title={theme?.name ?? unknown} titleSize={20} backId="back">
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
    </Box>
  );
};
