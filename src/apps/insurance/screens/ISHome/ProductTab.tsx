/*
 * Offers the insurance plans and, above them, a card for each payment that is still pending. Those
 * payments are read through useFocusedRead, and useWhile has them read again for as long as there
 * is at least one. Choosing a plan is left to openInsurancePlan.
 */
import { useFocusedRead, useWhile } from '@/core/hooks';
import { getInsuranceVehiclePolicyTransactions, useOpenInsurancePlan } from '@/core/insurance';
import { popTo } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { Box, InsuranceProducts, SCREEN_PADDING_HORIZONTAL, Text } from '@/libs/ui';
import { BannerPage } from '../../components/BannerPage';
import { cardOf } from '../../components/TransactionCard';

const PICTURE = 'static/mavelo-apps-v2/insurrance/home/banner-2.png';

const Title = ({ children }: { children: string }) => (
  <Text bold size={18} lineHeight={26} marginBottom={12}>
    {children}
  </Text>
);

/** The plans on sale, under what waits to be paid. */
export const ProductTab = () => {
  const { t } = useTranslation();
  const { data, retry } = useFocusedRead(() =>
    getInsuranceVehiclePolicyTransactions({ query: 'status:PENDING' }),
  );
  // Without an answer this is empty, so the section of payments is left out and the plans do not
  // have to wait for it.
  const payments = data?.nodes ?? [];
  const openInsurancePlan = useOpenInsurancePlan();
  // Ends by itself: when an answer brings no pending payment, the condition turns false and the
  // section disappears with it.
  useWhile(payments.length > 0, retry);
  return (
    <BannerPage
      title={t('insurance.products_screen.screen_title')}
      picture={PICTURE}
      onBack={() => popTo('HomeTabBar')}
    >
      <Box padding={SCREEN_PADDING_HORIZONTAL} gap={24}>
        {payments.length > 0 ? (
          <Box>
            <Title>{t('insurance.products_screen.transaction_section_title')}</Title>
            <Box gap={12}>{payments.map(cardOf)}</Box>
          </Box>
        ) : null}
        <Box>
          <Title>{t('insurance.products_screen.title')}</Title>
          <InsuranceProducts onChoose={openInsurancePlan} testIDScreen="is_home" />
        </Box>
      </Box>
    </BannerPage>
  );
};
