import { CalendarCheckIcon } from 'phosphor-react-native/src/icons/CalendarCheck';
import { ClockCounterClockwiseIcon } from 'phosphor-react-native/src/icons/ClockCounterClockwise';
import { TrendUpIcon } from 'phosphor-react-native/src/icons/TrendUp';
import { WrenchIcon } from 'phosphor-react-native/src/icons/Wrench';
import { navigate } from '@/core/navigation';
import type { CurrentManagementFee } from '@/core/state/slices/re';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber, inDong } from '@/core/utils';
import {
  Box,
  Caption,
  NavigationBar,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  WListState,
  WPlaceholderFacts,
} from '@/libs/ui';
import { openTransactions, type PackageDetail } from '../../api/packages';
import { PlainCard } from '../../components/Card';
import { PropertyHead } from '../../components/PropertyHead';
import { nextDues } from '../../logic/dues';
import { originalPaid } from '../../logic/prices';
import { HeldInstallment } from './HeldInstallment';
import { Payment } from './Payment';
import { PendingPayment } from './PendingPayment';
import { StatsBox } from './StatsBox';
import { Summary } from './Summary';
import { usePackage } from './usePackage';

const ID = 're_package_detail_screen';

const Links = ({ detail, fee }: { detail: PackageDetail; fee?: CurrentManagementFee | null }) => {
  const { t } = useTranslation();
  const { installments, profit_commit, interest_amount } = detail;
  const rate = originalPaid(detail)
    ? 're_package_detail.profit_on_original'
    : 're_package_detail.profit_commit';
  return (
    <PlainCard gap={0} paddingVertical={4}>
      <StatsBox
        icon={CalendarCheckIcon}
        topLeft={t('re_package_detail.schedule')}
        topRight={inDong(detail.amount)}
        bottomLeft={t('re_package_detail.installments_paid', {
          paid: installments?.filter(({ amount }) => amount === 0).length ?? 0,
          total: installments?.length ?? 0,
        })}
        accessibilityLabel="installment"
        testIDScreen={ID}
        onPress={() => navigate('REPackageInstallmentScreen')}
      />
      <StatsBox
        icon={TrendUpIcon}
        topLeft={t('re_package_detail.profit')}
        topRight={inDong(interest_amount, 'always')}
        color={(interest_amount ?? 0) < 0 ? themeColors.destructiveText : themeColors.positive100}
        bottomLeft={t(rate, { rate: formatNumber((profit_commit ?? 0) * 100) })}
        accessibilityLabel="interest"
        testIDScreen={ID}
        onPress={() => navigate('REPackageInterestScreen')}
      />
      <StatsBox
        icon={WrenchIcon}
        topLeft={t('re_package_detail.fee')}
        topRight={inDong(fee?.amount)}
        bottomLeft={fee ? t('re_package_detail.due_on', { date: fee.schedule }) : undefined}
        bottomRight={fee?.status}
        accessibilityLabel="management_fee"
        testIDScreen={ID}
        onPress={() => navigate('REPackageManagementFeeScreen')}
      />
      <StatsBox
        icon={ClockCounterClockwiseIcon}
        topLeft={t('re_package_detail.history')}
        bottomLeft={t('re_package_detail.history_hint')}
        accessibilityLabel="history"
        testIDScreen={ID}
        onPress={() => navigate('RETransactionHistoryScreen')}
      />
    </PlainCard>
  );
};

/** One package: what was paid into it, what is due next, and the ways to the rest. */
export const REPackageDetailScreen = () => {
  const { t } = useTranslation();
  const { shown, detail, hasOffer, fee, ...read } = usePackage();
  const isPending = openTransactions(detail?.transactions).length > 0;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('re_package_detail.title')} testIDScreen={ID} />
      <ScrollView
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingBottom: 40, gap: 16 }}
        refreshControl={<RefreshControl refreshing={read.refreshing} onRefresh={read.refresh} />}
      >
        <PropertyHead property={shown?.offer?.property}>
          <Caption>{t('trading_management.code', { code: shown?.package_id ?? '' })}</Caption>
        </PropertyHead>
        {shown ? (
          <Summary
            detail={{
              amount: shown.amount ?? null,
              paid_amount: shown.paid_amount ?? null,
              interest_amount: shown.interest_amount ?? null,
              num_of_shares: shown.num_of_shares ?? null,
            }}
            testIDScreen={ID}
          />
        ) : null}
        {detail ? (
          <>
            {hasOffer && nextDues(detail).installment ? <HeldInstallment testIDScreen={ID} /> : null}
            {isPending ? (
              <PendingPayment detail={detail} testIDScreen={ID} />
            ) : (
              <Payment
                detail={hasOffer ? { ...detail, installments: [] } : detail}
                reload={read.refresh}
                testIDScreen={ID}
              />
            )}
            <Links detail={detail} fee={fee} />
          </>
        ) : (
          <WListState
            state={read.state}
            what={t('re_package_detail.package')}
            onRetry={read.retry}
            placeholder={<WPlaceholderFacts count={6} />}
            testIDScreen={ID}
          />
        )}
      </ScrollView>
    </Box>
  );
};
