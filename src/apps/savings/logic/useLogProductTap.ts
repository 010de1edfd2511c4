import { useLogUserTap } from '@/core/tracking';

/** A press on one of the savings home's products. */
export const useLogProductTap = () => {
  const logUserTap = useLogUserTap();
  return (product_name: 'fs' | 'ts' | 'gs') =>
    logUserTap({
      screen_name: 'SavingsHomeScreen',
      type: '',
      button_id: 'saving_product',
      label: '',
      extraParams: { product_name },
    });
};
