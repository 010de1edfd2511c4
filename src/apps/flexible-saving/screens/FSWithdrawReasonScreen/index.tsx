import { navigate } from '@/core/navigation';
import { WWithdrawReasonTemplate } from '@/libs/ui';

export const FSWithdrawReasonScreen = () => (
  <WWithdrawReasonTemplate onPressReason={(reason) => navigate('FSWithdrawInputScreen', { reason })} />
);
