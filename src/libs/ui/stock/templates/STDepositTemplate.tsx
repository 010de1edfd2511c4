import { useEffect, useState, type ReactNode } from 'react';
import { useFocusedRead, usePushNotificationPermission, useWhile } from '@/core/hooks';
import { goBack } from '@/core/navigation';
import { useIsInvitedNewcomer } from '@/core/referrals';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import type { ReadState } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { CloseButton } from '../../atoms/CloseButton';
import { ScrollView } from '../../atoms/ScrollView';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import type { PaymentBankInfo } from '../../constants/receivingAccounts';
import { NavigationBar } from '../../molecules/NavigationBar';
import { TransferTabBar } from '../../wealth/bank-transfer/TransferTabBar';
import { WBankTransferQRTab } from '../../wealth/bank-transfer/WBankTransferQRTab';
import { WFloatingButton } from '../../wealth/floating/WFloatingButton';
import { WListState } from '../../wealth/info/WListState';
import { WResultScreen } from '../../wealth/results/WResultScreen';
import { STSafeAreaView } from '../frame/STSafeAreaView';
import {
  STAllowNotificationPermissionCard,
  type STAllowNotificationPermissionCardProps,
} from '../STAllowNotificationPermissionCard';
import { STButton } from '../STButton';
import { STText } from '../STText';

export interface STDepositTemplateProps {
  title?: string;
  /** Above both ways. */
  intro: string;
  /** While the money is on its way. */
  processing?: { title: string; description: string };
  account: PaymentBankInfo;
  /** What the transfer says. */
  content: string;
  /** The content helps the bank, but nobody has to mind it. */
  isContentFree?: boolean;
  state?: ReadState;
  onRetry?: () => void;
  /** The details of the transfer, for whoever types them in. */
  manual: ReactNode;
  /** Of whoever keeps the account. */
  logo: ReactNode;
  onSeeAssets: () => void;
  /**
   * Answers a number that grows with each deposit; nothing when it can't be read. Without it the screen keeps to the money
   * being on its way.
   */
  readDeposits?: () => Promise<number | undefined>;
  /** Of the invitation to allow notifications. */
  notificationTexts?: STAllowNotificationPermissionCardProps['texts'];
  /** The account's name in events. */
  stockAccount: 'Mavelo' | 'Rodizo';
  /** The screen that has led here. */
  fromScreen?: string;
  testIDScreen: string;
}

/** Reports tell the two ways apart: only the details name the screen before. */
const useLogVisit = (stock_account: string, from_screen = '') => {
  const logEvent = useLogEvent();
  useEffect(
    () => logEvent('stock_visit_deposit', { stock_account, from_screen }),
    [logEvent, stock_account, from_screen],
  );
};

/** Whether the money that was sent has come in; what came before the screen opened doesn't count. */
const useHasArrived = (readDeposits: STDepositTemplateProps['readDeposits'], isSent: boolean) => {
  const [atFirst, setAtFirst] = useState<number>();
  const { data, retry } = useFocusedRead(async () => readDeposits?.());
  if (atFirst === undefined && data !== undefined) setAtFirst(data);
  const hasArrived = isSent && (data ?? 0) > (atFirst ?? Infinity);
  useWhile(!!readDeposits && (isSent ? !hasArrived : atFirst === undefined), retry);
  return hasArrived;
};

type WaysProps = STDepositTemplateProps & { onSent: () => void };

const Manual = (props: WaysProps) => {
  const { manual, stockAccount, fromScreen, onSent, notificationTexts, testIDScreen } = props;
  const { t } = useTranslation();
  const { isAllowedNotification } = usePushNotificationPermission();
  useLogVisit(stockAccount, fromScreen);
  return (
    <Box gap={16} paddingTop={16}>
      {manual}
      {!isAllowedNotification && (
        <STAllowNotificationPermissionCard
          fromScreen={testIDScreen}
          buttonId="frs-deposit-go-to-settings"
          texts={notificationTexts}
        />
      )}
      <STButton
        title={t('bank_transfer.banked')}
        accessibilityLabel="confirm-payment-manual"
        onPress={onSent}
      />
    </Box>
  );
};

const Ways = (props: WaysProps) => {
  const { account, content, isContentFree, onSent } = props;
  const { t } = useTranslation();
  const [tab, setTab] = useState<'qr_tab' | 'manual_tab'>('qr_tab');
  // Built when it is first opened, and kept from then on.
  const [hasManual, setHasManual] = useState(false);
  return (
    <>
      <TransferTabBar
        tabs={[
          { id: 'qr_tab', title: t('bank_transfer.qr_tab') },
          { id: 'manual_tab', title: t('bank_transfer.manual_tab') },
        ]}
        active={tab}
        onSelect={(next) => {
          setTab(next);
          if (next === 'manual_tab') setHasManual(true);
        }}
      />
      <Box display={tab === 'qr_tab' ? 'flex' : 'none'}>
        <WBankTransferQRTab
          productType="frs"
          accounts={[account]}
          amount={0}
          packageId={content}
          isContentFree={isContentFree}
          confirm={onSent}
          isConfirming={false}
        />
      </Box>
      {hasManual && (
        <Box display={tab === 'manual_tab' ? 'flex' : 'none'}>
          <Manual {...props} />
        </Box>
      )}
    </>
  );
};

/** How money gets into a stock account: by a transfer of any amount. */
export const STDepositTemplate = (props: STDepositTemplateProps) => {
  const { intro, state = 'read', onRetry = () => undefined, logo, onSeeAssets, testIDScreen } = props;
  const { t } = useTranslation();
  const [isSent, setIsSent] = useState(false);
  const hasArrived = useHasArrived(props.readDeposits, isSent);
  const isInvitedNewcomer = useIsInvitedNewcomer();
  useLogVisit(props.stockAccount);
  if (isSent) {
    const processing = props.processing ?? {
      title: t('stock.frs_deposit_info.mavelo_processing_your_payment'),
      description: t('stock.frs_deposit_info.mavelo_processing_your_payment_description'),
    };
    const arrived = {
      title: t('stock.frs_deposit_info.arrived'),
      description: t('stock.frs_deposit_info.arrived_description'),
    };
    return (
      <Box flex={1}>
        <WResultScreen
          status={hasArrived ? 'success' : 'pending'}
          logo={logo}
          {...(hasArrived ? arrived : processing)}
          button={{
            label: t('bank_transfer.watch_estate'),
            accessibilityLabel: 'watch-estate',
            onPress: onSeeAssets,
          }}
          onClose={goBack}
          testIDScreen={testIDScreen}
        />
        <WFloatingButton />
      </Box>
    );
  }
  return (
    <STSafeAreaView edges={['bottom', 'left', 'right']}>
      <NavigationBar
        title={props.title ?? t('stock.frs_deposit_info.screen_title')}
        left={null}
        right={<CloseButton testID={`${testIDScreen}.close.touch_area`} onPress={goBack} />}
        testIDScreen={testIDScreen}
      />
      <ScrollView contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: 24 }}>
        <STText marginTop={8} marginBottom={8}>
          {intro}
        </STText>
        {state === 'read' ? (
          <Ways {...props} onSent={() => setIsSent(true)} />
        ) : (
          <WListState
            state={state}
            what={t('stock.frs_deposit_info.account')}
            onRetry={onRetry}
            testIDScreen={testIDScreen}
          />
        )}
      </ScrollView>
      {isInvitedNewcomer && <WFloatingButton />}
    </STSafeAreaView>
  );
};
