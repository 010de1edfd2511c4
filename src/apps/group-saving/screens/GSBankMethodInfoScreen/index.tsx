import { goBack, useRouteParams } from '@/core/navigation';
import { useOrderPayment } from '@/core/savings';
import { WBankTransferLayout } from '@/libs/ui';

/** How to pay a deposit by bank transfer. */
export const GSBankMethodInfoScreen = () => {
  const { pid = '' } = useRouteParams('GSBankMethodInfoScreen');
  const payment = useOrderPayment({ id: pid, type: 'gs' }, 'GSHomeScreen');
  return (
    <WBankTransferLayout
      {...payment}
      navLeft={null}
      onPressX={goBack}
      testIDScreen="gs_bank_method_info_screen"
    />
  );
};
