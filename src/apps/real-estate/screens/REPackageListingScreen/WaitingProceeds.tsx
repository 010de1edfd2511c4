import { useVisits } from '@/core/hooks';
import { startKyc } from '@/core/kyc';
import { navigate } from '@/core/navigation';
import { initPortfolio } from '@/core/portfolio';
import { useUserCanWithdraw } from '@/core/session';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { inDong } from '@/core/utils';
import { Box, SCREEN_PADDING_HORIZONTAL, WLink, WWarningBox } from '@/libs/ui';

interface WaitingProceedsProps {
  packages?: { docs?: readonly { paid_amount: number | null }[] | null; total?: number | null } | null;
}

/** A bank account is added by whoever has proven their identity. */
const addBank = (identity?: string | null) => {
  if (identity === 'approved') navigate('UpdateBankScreen', { fromScreen: 'real_estate' });
  else if (identity === 'pending') navigate('KYCStatusDetail');
  else startKyc('REPackageListingScreen');
};

/** What sold shares have brought, as long as there is no bank account that it could go to. */
export const WaitingProceeds = ({ packages }: WaitingProceedsProps) => {
  const { t } = useTranslation();
  const canWithdraw = useUserCanWithdraw();
  const balance = useAppSelector(({ portfolio }) => portfolio?.real_estate_balance);
  const identity = useAppSelector(({ user }) => user?.kyc?.status);
  useVisits(initPortfolio);
  const { docs, total } = packages ?? {};
  if (canWithdraw || !balance || !docs || docs.length !== total) return null;
  const amount = balance - docs.reduce((sum, { paid_amount }) => sum + (paid_amount ?? 0), 0);
  if (amount <= 0) return null;
  return (
    <Box margin={SCREEN_PADDING_HORIZONTAL} marginBottom={0} gap={8}>
      <WWarningBox
        text={[
          t('re_package_listing.waiting_proceeds', { amount: inDong(amount) }),
          identity === 'approved' ? '' : t('re_package_listing.identity_first'),
        ]
          .join(' ')
          .trim()}
      />
      <WLink
        label={t('re_package_listing.add_bank')}
        accessibilityLabel="add_bank"
        alignSelf="flex-end"
        onPress={() => addBank(identity)}
      />
    </Box>
  );
};
