/*
 * Shows how the opening of an account at the partner ended, from the `status` and `reason` in the
 * route's parameters. The status picks an icon, a colour and texts from a table, and a status that
 * the table lacks counts as failed. After a success the partner's products are listed and the way
 * out is a close button in the bar. Otherwise a button at the bottom does the same through
 * `leaveOpening`.
 */
import type { Icon } from 'phosphor-react-native';
import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { ClockIcon } from 'phosphor-react-native/src/icons/Clock';
import { WarningCircleIcon } from 'phosphor-react-native/src/icons/WarningCircle';
import { KafiRoundLogo } from '@/assets/images/KafiRoundLogo';
import { useBackHandler } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  CloseButton,
  Box,
  Center,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WListState,
  WSubmitButton,
} from '@/libs/ui';
import { leaveOpening } from '../../logic/openingResult';
import { useKafiProductList } from '../../logic/useKafiProductList';
import { SavingOpenAccountProductCard } from './SavingOpenAccountProductCard';

const ID = 'savings_kafi_open_account_result_screen';

/**
 * What the screen shows for one status. The presence of `button` also decides the way out: with it
 * the bottom button is drawn, without it the close button in the bar, so there is one or the
 * other.
 */
interface Outcome {
  icon: Icon;
  color: string;
  title: TextKey;
  description: TextKey;
  /** Without one the customer chooses a product, or closes. */
  button?: TextKey;
}

/**
 * Kept apart from the table because it answers for more than one status: `failed` and `blocked`
 * both end up here.
 */
const FAILED: Outcome = {
  icon: WarningCircleIcon,
  color: themeColors.destructive,
  title: 'sa_kafi_open_account.open_kafi_account_failed_title',
  description: 'sa_kafi_open_account.open_kafi_account_failed_description',
  button: 'sa_kafi_open_account.open_kafi_account_failed_button_label',
};

/**
 * Adding a status here also changes how its reason is treated: `explain` ignores the reason of a
 * status that has an entry.
 */
const OUTCOMES: Record<string, Outcome> = {
  pending: {
    icon: ClockIcon,
    color: themeColors.warning100,
    title: 'sa_kafi_open_account.open_kafi_account_pending_title',
    description: 'sa_kafi_open_account.open_kafi_account_pending_description',
    button: 'sa_kafi_open_account.open_kafi_account_pending_button_label',
  },
  success: {
    icon: CheckCircleIcon,
    color: themeColors.positive100,
    title: 'sa_kafi_open_account.open_kafi_account_success_title',
    description: 'sa_kafi_open_account.open_kafi_account_success_description',
  },
};

/** The partner knows this person by another account. */
const KNOWN_PERSON = 'CIF001';

const Products = () => {
  const { t } = useTranslation();
  // Mounted after a success only, so this hook doesn't run for the other outcomes. While there are
  // no products, the list state takes their place and offers the retry.
  const { products, state, retry } = useKafiProductList();
  if (!products) {
    return (
      <WListState
        state={state}
        what={t('sc_lending_home_screen.products.what')}
        onRetry={retry}
        testIDScreen={ID}
      />
    );
  }
  return (
    <Box gap={16}>
      {products.map((product) => (
        <SavingOpenAccountProductCard key={product.id} product={product} />
      ))}
    </Box>
  );
};

const Close = () => <CloseButton accessibilityLabel="press-close-btn" onPress={leaveOpening} size={24} />;

/** What has become of the opening of an account at the partner. */
export const SavingsKafiOpenAccountResultScreen = () => {
  const { t, tx } = useTranslation();
  const { status, reason } = useRouteParams('SavingsKafiOpenAccountResultScreen');
  // The route's type allows statuses that have no entry, so the fallback is needed at run time
  // although the table's type promises an outcome for any string.
  const { icon: StatusIcon, color, title, description, button } = OUTCOMES[status] ?? FAILED;
  // Returning true marks the hardware back press as handled, so the customer leaves through
  // `leaveOpening` and not back into the finished steps.
  useBackHandler(() => true);

  const explain = () => {
    // The reason counts only for a failure that has one. A pending opening with a reason still
    // shows its own description, and so does a failure without a reason.
    if (!reason || OUTCOMES[status]) return t(description);
    // The code may stand anywhere within the reason, hence `includes`: a longer text that contains
    // CIF001 still gets the explanation for a known person.
    return reason.includes(KNOWN_PERSON) ? t('sa_kafi_open_account.client_info_existed') : tx(reason);
  };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar left={null} right={button ? null : <Close />} shadow={false} testIDScreen={ID} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingBottom: 40 }}
      >
        <Center marginTop={24} marginBottom={32}>
          <Center width={96} height={96} borderRadius={48} backgroundColor={themeColors.surfacePrimary}>
            <KafiRoundLogo width={64} height={64} />
            <Box position="absolute" top={0} right={0}>
              <StatusIcon size={32} weight="fill" color={color} />
            </Box>
          </Center>
          <Text bold size={20} lineHeight={28} marginTop={20} textAlign="center">
            {t(title)}
          </Text>
          <Text marginTop={8} textAlign="center" color={themeColors.text70}>
            {explain()}
          </Text>
        </Center>
        {status === 'success' ? <Products /> : null}
      </ScrollView>
      {button ? (
        <WSubmitButton
          label={t(button)}
          accessibilityLabel="press-i-understood"
          testIDScreen={ID}
          onPress={leaveOpening}
        />
      ) : null}
    </Box>
  );
};
