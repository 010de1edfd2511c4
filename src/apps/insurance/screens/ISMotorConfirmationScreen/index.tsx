/*
 * Shows the shared confirmation page for a motorbike policy, fed with the route's parameters.
 */
import { useRouteParams } from '@/core/navigation';
import { Confirmation } from '../../components/Confirmation';

export const ISMotorConfirmationScreen = () => (
  <Confirmation
    kind="motor"
    {...useRouteParams('ISMotorConfirmationScreen')}
    testIDScreen="is_motor_confirmation_screen"
  />
);
