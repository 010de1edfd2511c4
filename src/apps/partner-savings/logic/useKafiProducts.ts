import { useFocusedRead, useMissing } from '@/core/hooks';
import { askKafiProducts, getListKafiProducts } from '@/core/partner-savings';
import { store, useAppSelector } from '@/core/state';
import { inTime, readStateOf } from '@/core/utils';

/** A partner that goes on answering is only slow. */
const readList = async () => {
  const { products, list } = askKafiProducts();
  await inTime(() => products);
  return inTime(() => list);
};
const listOnceRead = async () => store.getState().savingKafiPartner.kafiProducts ?? readList();

/** The partner's products as the store holds them. They are read when there are none, or `anew` on each visit. */
export const useKafiProducts = ({ anew = false } = {}) => {
  const products = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.kafiProducts);
  const { state, retry } = useFocusedRead(anew ? readList : listOnceRead);
  useMissing(!products, getListKafiProducts);
  return { products, state: readStateOf(products, state === 'loading'), retry };
};
