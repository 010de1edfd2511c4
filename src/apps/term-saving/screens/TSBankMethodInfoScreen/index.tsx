import { goBack, navigate, useRouteParams } from '@/core/navigation';
import { useOrderPayment } from '@/core/savings';
import { WBankTransferLayout } from '@/libs/ui';

/** How to pay a purchase of term savings, or of flexible savings from the same road. */
export const TSBankMethodInfoScreen = () => {
  const { id, type, canGoBack } = useRouteParams('TSBankMethodInfoScreen');
  const payment = useOrderPayment({ id, type }, 'TSBankMethodInfoScreen');
  return (
    <WBankTransferLayout
      {...payment}
      showCountDown
      navLeft={null}
      onPressX={() => (canGoBack ? goBack() : navigate('PortfolioScreen'))}
      testIDScreen="ts_bank_method_info_screen"
    />
  );
};
