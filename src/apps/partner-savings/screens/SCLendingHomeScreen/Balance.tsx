import { useRef } from 'react';
import { useDisclosure, useFocusedRead } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import {
  getSavingsAccountBalance,
  getSavingsKafiAccountInfo,
  useIsKafiAccountApproved,
  useKafiTotals,
} from '@/core/partner-savings';
import { useTranslation } from '@/core/texts';
import {
  SavingsKafiMaintenanceModal,
  useIsInMaintenance,
  WBalanceCard,
  WButton,
  type BottomSheetRef,
} from '@/libs/ui';
import { SavingsKafiProductsBottomSheet } from '../../components/SavingsKafiProductsBottomSheet';

const ID = 'sc_lending_home_screen.balance_card';

const readAccount = async () => {
  const account = await getSavingsKafiAccountInfo({ withPortfolio: true });
  void getSavingsAccountBalance();
  return account;
};

/** What the customer holds at the partner, once there is an account. */
export const Balance = () => {
  const { t } = useTranslation();
  const { state } = useFocusedRead(readAccount);
  const isApproved = useIsKafiAccountApproved();
  const { total, profit } = useKafiTotals();
  const isHeld = useIsInMaintenance('CONTRACT_MAINTENANCE');
  const notice = useDisclosure();
  const sheet = useRef<BottomSheetRef>(null);
  if (!isApproved) return null;
  return (
    <WBalanceCard
      label={t('sc_lending_home_screen.balance_card.total_balance')}
      showLabel={t('home.show')}
      hideLabel={t('home.hide')}
      total={total}
      isLoading={state === 'loading'}
      profit={profit}
      onOpen={() => navigate('SavingsKafiPortfolioScreen')}
      openLabel="go-to-portfolio"
      openTestID="go-to-portfolio"
      eyeTestID="hide-balance"
      testID={ID}
    >
      <WButton
        marginTop={16}
        minHeight={46}
        label={t('sc_lending_home_screen.balance_card.deposit')}
        accessibilityLabel="sc_lending_home_screen.open_contract"
        onPress={isHeld ? notice.onShow : () => sheet.current?.present()}
      />
      <SavingsKafiProductsBottomSheet bottomSheetRef={sheet} />
      <SavingsKafiMaintenanceModal visible={notice.isVisible} onClose={notice.onHide} />
    </WBalanceCard>
  );
};
