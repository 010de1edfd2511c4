import { useRef, useState, type ComponentRef } from 'react';
import type { ScrollView as PlatformScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { ScrollView } from '../../atoms/ScrollView';
import { CloseButton } from '../../atoms/CloseButton';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { NavigationBar } from '../../molecules/NavigationBar';
import type { WBankTransferLayoutProps } from './layoutProps';
import { NothingToPay, WayOn } from './NothingToPay';
import { hasOwnAccount } from './receivingAccounts';
import { TransferPlaceholder } from './TransferPlaceholder';
import { transferStateOf } from './transferState';
import { TransferSummary } from './TransferSummary';
import { useConfirmPress } from './useConfirmPress';
import { useReceivingAccounts } from './useReceivingAccounts';
import { WaysToPay } from './WaysToPay';
import { WVirtualAccountNotify } from './WVirtualAccountNotify';

/** How long a step needs to open to its full height, in ms. */
const STEP_OPENS = 500;

/** The screen on which an order is paid by bank transfer, whatever is bought. */
export const WBankTransferLayout = (props: WBankTransferLayoutProps) => {
  const { productType, initialVariant = 'payment', navLeft = null, onPressX, testIDScreen = '' } = props;
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const scroll = useRef<ComponentRef<typeof PlatformScrollView>>(null);
  const [chosen, setChosen] = useState<typeof initialVariant>();
  const receiving = useReceivingAccounts({ ...props, onGiftRefused: onPressX });
  const { confirm, isConfirming, isConfirmed } = useConfirmPress({
    ...props,
    onConfirmed: () => {
      setChosen('info');
      props.onDeclared?.();
    },
  });
  const press = () => {
    // What the screen does about it shows in place of the details, also when these were looked at again.
    if (props.onPressConfirm) setChosen(undefined);
    return confirm();
  };
  const variant = chosen ?? (isConfirmed ? 'info' : initialVariant);
  const state = transferStateOf(props, variant === 'info');
  const showLastStep = () => setTimeout(() => scroll.current?.scrollToEnd(), STEP_OPENS);

  return (
    <Box flex={1} backgroundColor={themeColors.background700} testID={`${testIDScreen}.screen_container.box`}>
      <NavigationBar
        title={t('bank_transfer.title')}
        left={navLeft}
        right={<CloseButton testID={`${testIDScreen}.close.touch_area`} onPress={onPressX} />}
        testIDScreen={testIDScreen}
      />
      <ScrollView
        ref={scroll}
        contentContainerStyle={{
          paddingHorizontal: SCREEN_PADDING_HORIZONTAL,
          paddingTop: 8,
          paddingBottom: bottom + 24,
          gap: 16,
        }}
      >
        {state === 'loading' && <TransferPlaceholder />}
        {state === 'due' && (
          <>
            <TransferSummary
              amount={props.amount}
              reward={props.reward_amount}
              productName={props.productName}
              code={props.packageIdWithoutRefix}
              startDate={props.showCountDown ? props.created_at : undefined}
            />
            <WaysToPay
              {...props}
              receiving={receiving}
              confirm={press}
              isConfirming={isConfirming}
              onLastStep={showLastStep}
            />
          </>
        )}
        {state !== 'loading' && state !== 'due' && (
          <NothingToPay order={props} state={state} onShowDetails={() => setChosen('payment')} />
        )}
      </ScrollView>
      {state !== 'loading' && state !== 'due' && <WayOn order={props} state={state} />}
      {hasOwnAccount(productType) && !props.hideVirtualAccountNotify && <WVirtualAccountNotify />}
    </Box>
  );
};
