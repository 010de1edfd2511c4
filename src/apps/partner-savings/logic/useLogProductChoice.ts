import type { SavingsProduct } from '@/apps/partner-savings/state';
import { useLogEvent } from '@/core/tracking';

export const useLogProductChoice = () => {
  const logEvent = useLogEvent();
  return ({ id, name }: SavingsProduct) =>
    logEvent('select_item', { product_id: id, product_name: name, product_type: 'kafi_wealth' });
};
