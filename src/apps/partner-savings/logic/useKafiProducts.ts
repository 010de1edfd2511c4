import { useFocusedRead, useMissing } from '@/core/hooks';
import { getListKafiProducts } from '@/core/partner-savings';
import { store, useAppSelector } from '@/core/state';
import { inTime, readStateOf } from '@/core/utils';

const listOnceRead = async () => store.getState().savingKafiPartner.kafiProducts ?? getListKafiProducts();

/** The partner's products as the store holds them. They are read when there are none, or `anew` on each visit. */
export const useKafiProducts = ({ anew = false } = {}) => {
  const products = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.kafiProducts);
  const { state, retry } = useFocusedRead(() => inTime(anew ? getListKafiProducts : listOnceRead));
  useMissing(!products, getListKafiProducts);
  return { products, state: readStateOf(products, state === 'loading'), retry };
};
