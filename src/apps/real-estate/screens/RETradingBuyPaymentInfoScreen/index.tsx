import { useState } from 'react';
import { useBackHandler, useFocusedRead, useWhile } from '@/core/hooks';
import { goBack, popTo, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { serverNow } from '@/core/utils';
import { WBankTransferLayout } from '@/libs/ui';
import { readBuyRequest } from '../../api/market';

const OVER = ['cancelled', 'expired'];

/** How to pay for shares that the customer has taken. */
export const RETradingBuyPaymentInfoScreen = () => {
  const { id, fromTradingFlow } = useRouteParams('RETradingBuyPaymentInfoScreen');
  const { data, state, retry, repeat } = useFocusedRead((isRepeated) => readBuyRequest(id, isRepeated));
  // Nobody is asked for money that has arrived.
  useWhile(!!data && ![...OVER, 'completed'].includes(data.status ?? ''), repeat);
  const userInvested = useAppSelector(({ user }) => user?.status === 'invested');
  const [now] = useState(() => new Date(serverNow()));
  const payment = data?.transactions?.[0];
  const close = () => (fromTradingFlow ? popTo('RETradingScreen') : goBack());
  useBackHandler(close);
  return (
    <WBankTransferLayout
      productType="re"
      loading={state === 'loading'}
      orderId={payment?.id ?? ''}
      amount={payment?.amount ?? 0}
      reward_amount={payment?.reward_amount ?? 0}
      packageId={payment?.deposit_withdraw?.prefix_deposit_token ?? ''}
      packageIdWithoutRefix={payment?.deposit_withdraw?.deposit_token ?? ''}
      productName={data?.sell_request?.investment_package?.offer?.property?.name ?? ''}
      created_at={payment?.created_at ?? now}
      isConfirmedPayment={payment?.confirmed_payment ?? undefined}
      isCancelled={OVER.includes(data?.status ?? '')}
      isPaid={data?.status === 'completed'}
      userInvested={userInvested}
      showCountDown={false}
      navLeft={null}
      onPressX={close}
      onRetry={retry}
      testIDScreen="re_trading_buy_payment_info_screen"
    />
  );
};
