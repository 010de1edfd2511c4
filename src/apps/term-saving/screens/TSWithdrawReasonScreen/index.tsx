import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { WWithdrawReasonTemplate } from '@/libs/ui';

export const TSWithdrawReasonScreen = () => {
  const { id } = useRouteParams('TSWithdrawReasonScreen');
  const { t } = useTranslation();
  return (
    <WWithdrawReasonTemplate
      onPressReason={(reason = t('withdraw_reason.reason_other')) =>
        navigate('TSWithdrawInputScreen', { id, reason })
      }
    />
  );
};
