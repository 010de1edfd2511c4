import { useEffect, useState } from 'react';
import { ErrorMark } from '../components/ErrorMark';
import { STTimeIcon } from '@/assets/icons/STTimeIcon';
import { DEFAULT_DATE_TIME_FORMAT } from '@/core/constants/stock';
import { popTo, useRouteParams } from '@/core/navigation';
import { depositFRSFromSavingFlow, formatDong, useFRSUserBuyingPower } from '@/core/stock';
import i18n, { useTranslation } from '@/core/texts';
import { dayjs, serverNow } from '@/core/utils';
import { STCheckSuccess } from '@/libs/ui';
import { MoveResult } from '../components/MoveResult';

const MARKS = { success: <STCheckSuccess />, pending: <STTimeIcon />, error: <ErrorMark /> };

const leave = () => popTo(depositFRSFromSavingFlow.getFromScreen() ?? 'STPortfolioScreen');

/** What has become of savings that were to move into the own account. */
export const STFRSDepositStatus = () => {
  const { t, tx } = useTranslation();
  const {
    depositedAmount = 0,
    transactionId = '',
    status = 'pending',
    errorMessage,
  } = useRouteParams('STFRSDepositStatus');
  const [createdAt] = useState(() => dayjs(serverNow()).format(DEFAULT_DATE_TIME_FORMAT));
  const { frsUserBP, state, getUserBuyingPower } = useFRSUserBuyingPower();
  useEffect(() => void getUserBuyingPower(), [getUserBuyingPower]);

  const text = 'stock.frs_deposit_status';
  const isSuccess = status === 'success';
  const buyingPower = {
    label: t(`${text}.new_buying_power`),
    value: formatDong(state === 'read' ? frsUserBP : undefined),
    copiable: true,
  };
  const facts = [
    { label: t(`${text}.created_at`), value: createdAt, copiable: true },
    { label: t(`${text}.order_id`), value: transactionId, copiable: true },
  ];
  const reason =
    errorMessage && i18n.exists(errorMessage) ? tx(errorMessage) : t(`${text}.error_deposit_message`);
  return (
    <MoveResult
      mark={MARKS[status]}
      title={t(`${text}.${status}_deposit`)}
      {...(status === 'error'
        ? { description: reason }
        : { amount: formatDong(depositedAmount), rows: isSuccess ? [buyingPower, ...facts] : facts })}
      button={{
        label: t(isSuccess ? `${text}.complete_label` : `${text}.understand_label`),
        id: 'navigate-to-porfolio-deposit-history',
      }}
      onLeave={leave}
    />
  );
};
