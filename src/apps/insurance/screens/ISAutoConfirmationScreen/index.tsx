import { useRouteParams } from '@/core/navigation';
import { Confirmation } from '../../components/Confirmation';

export const ISAutoConfirmationScreen = () => (
  <Confirmation
    kind="auto"
    {...useRouteParams('ISAutoConfirmationScreen')}
    testIDScreen="is_auto_confirmation_screen"
  />
);
