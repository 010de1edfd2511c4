import { useEffect, useState } from 'react';
import { MaveloRoundLogo } from '@/assets/icons/MaveloRoundLogo';
import { FRSPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { goBack, replaceScreen, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import {
  Box,
  CloseButton,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  STSafeAreaView,
  STText,
  TransferTabBar,
  WBankTransferQRTab,
  WListState,
  WResultScreen,
} from '@/libs/ui';
import { STFRSDepositManualTab } from './STFRSDepositManualTab';
import { useReceivingAccount } from './useReceivingAccount';

const SCREEN = 'STFRSDepositInfo';

const seeAssets = () =>
  replaceScreen('STPortfolioDetailScreen', {
    accountType: StockAccount.FRS,
    tabIndex: FRSPortfolioTabIndex.assets,
  });

/** The customer has sent the money; the bank tells when it is there. */
const OnItsWay = () => {
  const { t } = useTranslation();
  return (
    <WResultScreen
      status="pending"
      logo={<MaveloRoundLogo width={56} height={56} />}
      title={t('stock.frs_deposit_info.mavelo_processing_your_payment')}
      description={t('stock.frs_deposit_info.mavelo_processing_your_payment_description')}
      button={{
        label: t('bank_transfer.watch_estate'),
        accessibilityLabel: 'watch-estate',
        onPress: seeAssets,
      }}
      onClose={goBack}
      testIDScreen={SCREEN}
    />
  );
};

const Ways = ({ onPressConfirm }: { onPressConfirm: () => void }) => {
  const { t } = useTranslation();
  const [tab, setTab] = useState<'qr' | 'manual'>('qr');
  const { account, content, state, retry } = useReceivingAccount();
  if (state !== 'read') {
    return (
      <WListState
        state={state}
        what={t('stock.frs_deposit_info.account')}
        onRetry={retry}
        testIDScreen={SCREEN}
      />
    );
  }
  return (
    <>
      <TransferTabBar
        tabs={[
          { id: 'qr', title: t('bank_transfer.qr_tab') },
          { id: 'manual', title: t('bank_transfer.manual_tab') },
        ]}
        active={tab}
        onSelect={setTab}
      />
      <Box display={tab === 'qr' ? 'flex' : 'none'}>
        <WBankTransferQRTab
          productType="frs"
          accounts={[account]}
          amount={0}
          packageId={content}
          confirm={onPressConfirm}
          isConfirming={false}
        />
      </Box>
      {tab === 'manual' && (
        <STFRSDepositManualTab account={account} content={content} onPressConfirm={onPressConfirm} />
      )}
    </>
  );
};

/** How money gets into the own account: by a transfer of any amount. */
export const STFRSDepositInfo = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { from_screen } = useRouteParams('STFRSDepositInfo');
  const [isSent, setIsSent] = useState(false);
  useEffect(
    () => logEvent('stock_visit_deposit', { stock_account: 'Mavelo', from_screen }),
    [logEvent, from_screen],
  );
  if (isSent) return <OnItsWay />;
  return (
    <STSafeAreaView edges={['bottom', 'left', 'right']}>
      <NavigationBar
        title={t('stock.frs_deposit_info.screen_title')}
        left={null}
        right={<CloseButton testID={`${SCREEN}.close.touch_area`} onPress={goBack} />}
        testIDScreen={SCREEN}
      />
      <ScrollView contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: 24 }}>
        <STText marginTop={8} marginBottom={8}>
          {t('stock.frs_deposit_info.any_amount')}
        </STText>
        <Ways onPressConfirm={() => setIsSent(true)} />
      </ScrollView>
    </STSafeAreaView>
  );
};
