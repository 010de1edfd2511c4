import { KafiRoundLogo } from '@/assets/images/KafiRoundLogo';
import { useFocusedRead } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { getSavingsKafiAccountInfo } from '@/core/partner-savings';
import { useTranslation } from '@/core/texts';
import { WListState, WResultScreen } from '@/libs/ui';
import { leaveOpening } from '../../logic/openingResult';
import { useKafiProducts } from '../../logic/useKafiProducts';
import { SavingOpenAccountProductCard } from './SavingOpenAccountProductCard';

const ID = 'savings_kafi_open_account_result_screen';

/** The partner knows this person by another account. */
const KNOWN_PERSON = 'CIF001';

const explanationOf = (reason?: string | null) => {
  if (!reason) return 'sa_kafi_open_account.open_kafi_account_failed_description';
  return reason.includes(KNOWN_PERSON) ? 'sa_kafi_open_account.client_info_existed' : reason;
};

const Products = () => {
  const { t } = useTranslation();
  const { products, state, retry } = useKafiProducts();
  if (products)
    return products.map((product) => <SavingOpenAccountProductCard key={product.id} product={product} />);
  return (
    <WListState
      state={state}
      what={t('sc_lending_home_screen.products.what')}
      onRetry={retry}
      testIDScreen={ID}
    />
  );
};

/** What has become of the opening of an account at the partner. */
export const SavingsKafiOpenAccountResultScreen = () => {
  const { t } = useTranslation();
  const { status, reason } = useRouteParams('SavingsKafiOpenAccountResultScreen');
  // The notice of a refusal leads here without its reason.
  const isUntold = reason === undefined && (status === 'failed' || status === 'blocked');
  const { data: account } = useFocusedRead(() => getSavingsKafiAccountInfo(), { about: isUntold || null });
  const screen = { logo: <KafiRoundLogo width={64} height={64} />, testIDScreen: ID };
  const understood = (label: string) => ({
    label,
    accessibilityLabel: 'press-i-understood',
    onPress: leaveOpening,
  });
  if (status === 'success') {
    return (
      <WResultScreen
        {...screen}
        status="success"
        title={t('sa_kafi_open_account.open_kafi_account_success_title')}
        description="sa_kafi_open_account.open_kafi_account_success_description"
        onClose={leaveOpening}
        closeTestID="press-close-btn"
      >
        <Products />
      </WResultScreen>
    );
  }
  if (status === 'pending') {
    return (
      <WResultScreen
        {...screen}
        status="pending"
        title={t('sa_kafi_open_account.open_kafi_account_pending_title')}
        description="sa_kafi_open_account.open_kafi_account_pending_description"
        button={understood(t('sa_kafi_open_account.open_kafi_account_pending_button_label'))}
      />
    );
  }
  return (
    <WResultScreen
      {...screen}
      status="failed"
      title={t('sa_kafi_open_account.open_kafi_account_failed_title')}
      description={explanationOf(reason ?? account?.rejected_reason)}
      button={understood(t('sa_kafi_open_account.open_kafi_account_failed_button_label'))}
    />
  );
};
