/*
 * Lets the customer choose between a monthly and a yearly subscription to a theme and checks what
 * can be checked before the PIN. The hook keeps the chosen period and derives price and dates from
 * it on each render; the component just displays them. Pressing the button runs through the plan,
 * the maintenance and the buying power in this order, and a lack of money leads to a popup and
 * from there to the deposit sheet. The content on display is the very one handed to the PIN
 * screen.
 */
import { useState } from 'react';
import { STThemeSubcriptionPeriod } from '@/core/constants/stock';
import { useDisclosure, useSending, useVisits } from '@/core/hooks';
import { goBack, navigate, useRouteParams } from '@/core/navigation';
import { formatAmount, useFRSUserBuyingPower } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { serverNow } from '@/core/utils';
import {
  Box,
  CloseButton,
  ScrollView,
  STButton,
  STBuyingPowerButton,
  STDepositSheet,
  STPopupMessage,
  STSafeAreaView,
  STTabbarItem,
  STText,
  STWarningBox,
} from '@/libs/ui';
import { OrderFacts } from '../components/OrderFacts';
import { contentOf } from '../logic/subscription';
import { useThemeMaintenance } from '../logic/useThemeAccess';

/**
 * Names the route whose parameters are read and also tells the buying power button and the deposit
 * sheet where they were opened from.
 */
const SCREEN = 'STThematicSubscribeConfirmScreen';
/**
 * The order here is the order of the tabs. The second entry is a text key that goes to
 * STTabbarItem as it is, without passing through t.
 */
const PERIODS = [
  [STThemeSubcriptionPeriod.MONTH, 'stock.thematic_subscribe_confirm.month_subscribe'],
  [STThemeSubcriptionPeriod.YEAR, 'stock.thematic_subscribe_confirm.year_subscribe'],
] as const;
/** The popup goes before the sheet comes, in ms. */
const POPUP_GOES = 400;

const useSubscribing = () => {
  // The plan from the route only sets the first choice, monthly if there is none; afterwards the
  // period state decides.
  const { theme, subscriptionPlan = STThemeSubcriptionPeriod.MONTH } = useRouteParams(SCREEN);
  const logEvent = useLogEvent();
  const [period, setPeriod] = useState<STThemeSubcriptionPeriod>(subscriptionPlan);
  const shortage = useDisclosure();
  const deposit = useDisclosure();
  const { isHeld, maintenanceAlert } = useThemeMaintenance();
  const { frsUserBP, state, getUserBuyingPower } = useFRSUserBuyingPower();
  useVisits(getUserBuyingPower);
  // Derived anew from the period and the server's time, so a wrong clock on the phone doesn't
  // shift the dates. It may be empty when the theme has no plan for the period: the screen then
  // says so and disables the button.
  const subscriptionContent = contentOf(theme, period, serverNow());

  const [goOn, isChecking] = useSending(async () => {
    // The missing plan is tested first, so that maintenance is asked about only when there is
    // something to buy. The money comes last: with 300,000 at hand and a cost of 500,000 the popup
    // opens, while exactly 500,000 is enough because the comparison is strict.
    if (!subscriptionContent || (await isHeld('theme_subscription'))) return;
    // As long as the money isn't known the server decides.
    if (state === 'read' && frsUserBP < subscriptionContent.cost) return shortage.onShow();
    // Logged after all checks, so an attempt that ends at maintenance or at the popup doesn't
    // count as going on.
    logEvent('thematic_subscribe_theme_next', {
      theme_id: theme.id,
      theme_name: theme.name,
      subscription_plan: period,
    });
    // Price and dates travel along as they were when the button was pressed, so the next screen
    // gets the same figures that the customer has just seen.
    return () => navigate('STThematicSubscribeInputPinCode', { theme, subscriptionContent });
  });
  // A buying power that hasn't been read is passed on as undefined, so that an amount nobody has
  // confirmed doesn't appear as the customer's money. Each period change is refused while the
  // checks run, since they work with the content from the moment of the press.
  return {
    theme,
    period,
    // What was pressed for is what gets paid.
    setPeriod: (one: STThemeSubcriptionPeriod) => !isChecking && setPeriod(one),
    content: subscriptionContent,
    buyingPower: state === 'read' ? frsUserBP : undefined,
    shortage,
    deposit,
    // The one place here that opens the deposit sheet. Closing the popup in the other way just
    // hides it.
    addMoney: () => {
      shortage.onHide();
      setTimeout(deposit.onShow, POPUP_GOES);
    },
    goOn,
    isChecking,
    maintenanceAlert,
  };
};

/** What a subscription costs and how long it runs, before the PIN. */
export const STThematicSubscribeConfirmScreen = () => {
  const { t } = useTranslation();
  // The two disclosures are taken out by name because each drives an overlay of its own; the rest
  // stays together under screen.
  const { theme, period, setPeriod, content, shortage, deposit, ...screen } = useSubscribing();
  return (
    <STSafeAreaView>
      <Box flexDirection="row" alignItems="flex-start" paddingHorizontal={24} paddingTop={12}>
        <Box flex={1} gap={4}>
          <STText color={themeColors.text70}>{t('stock.thematic_subscribe_confirm.register_theme')}</STText>
          <STText bold size={24} lineHeight={32}>
            {theme.name}
          </STText>
          <STBuyingPowerButton
            frsUserBP={screen.buyingPower}
            text={t('stock.thematic_subscribe_confirm.buying_power', {
              buyingPower: formatAmount(screen.buyingPower, true),
            })}
            fromScreen={SCREEN}
          />
        </Box>
        <CloseButton size={24} onPress={goBack} />
      </Box>
      <ScrollView contentContainerStyle={{ padding: 24, gap: 16 }}>
        <Box flexDirection="row" justifyContent="center" gap={8}>
          {PERIODS.map(([one, label]) => (
            <STTabbarItem
              key={one}
              label={label}
              isSelected={one === period}
              onPress={() => setPeriod(one)}
            />
          ))}
        </Box>
        {content ? (
          <>
            <STText bold size={32} lineHeight={40} textAlign="center" color={themeColors.primary100}>
              {content.subscriptionPrice}
            </STText>
            <OrderFacts
              rows={[
                [t('stock.thematic_subscribe_confirm.subscription_package'), content.subscriptionPackage],
                [t('stock.thematic_subscribe_confirm.subscription_date'), content.subscriptionDate],
                [
                  t('stock.thematic_subscribe_confirm.subscription_expired_date'),
                  content.subscriptionExpiredDate,
                ],
                [
                  t('stock.thematic_subscribe_confirm.minus_from_buying_power'),
                  `-${content.subscriptionPrice}`,
                ],
              ]}
            />
            <Box flexDirection="row">
              <STWarningBox
                content={t('stock.thematic_subscribe_confirm.warning_content', {
                  expiredDate: content.subscriptionExpiredDate,
                })}
              />
            </Box>
          </>
        ) : (
          <STText textAlign="center">{t('stock.thematic_subscribe_confirm.no_plan')}</STText>
        )}
      </ScrollView>
      <Box paddingHorizontal={24} paddingVertical={12}>
        <STButton
          title={t('stock.thematic_subscribe_confirm.continue_label')}
          accessibilityLabel="continue"
          disabled={!content}
          loading={screen.isChecking}
          onPress={() => void screen.goOn()}
        />
      </Box>
      <STPopupMessage
        visible={shortage.isVisible}
        title={t('stock.thematic_subscribe_confirm.not_enough_balance')}
        description={t('stock.thematic_subscribe_confirm.not_enough_balance_description')}
        buttonLabel={t('stock.thematic_subscribe_confirm.deposit_to_buying_power')}
        onPressButton={screen.addMoney}
        onClose={shortage.onHide}
      />
      <STDepositSheet visible={deposit.isVisible} onClose={deposit.onHide} fromScreen={SCREEN} />
      {screen.maintenanceAlert}
    </STSafeAreaView>
  );
};
