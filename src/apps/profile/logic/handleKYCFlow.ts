import { startKyc } from '@/core/kyc';
import { navigate, type RouteName } from '@/core/navigation';

/** Shows the customer's identity check, or begins it; a new one leads back to `fromScreen`. */
export const handleKYCFlow = (status: string | null | undefined, fromScreen: RouteName) => {
  if (status === 'approved' || status === 'pending') navigate('KYCStatusDetail');
  else startKyc(fromScreen);
};
