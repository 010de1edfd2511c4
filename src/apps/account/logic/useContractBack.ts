import { useBackHandler } from '@/core/hooks';
import { goBack } from '@/core/navigation';

/** The phone's back button on the way to a signed contract. */
export const useContractBack = (preventGoBack: boolean) =>
  useBackHandler(() => (preventGoBack ? undefined : goBack()));
