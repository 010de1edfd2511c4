// The partner's products, at the rates that the customer gets with the running promotion.
import { DocumentPath, getCollections } from '../cloud';
import { askStock, stockGraphql } from '../graphql';
import { store } from '../state';
import { updateKafiProducts, updatePromotion, type SavingsProduct } from '../state/slices/savingKafiPartner';
import { SavingsKafiAccountStatus } from './account';
import { partnerId } from './partner';

export const PRODUCT_FIELDS = `
  id
  created_at
  updated_at
  partner_id
  name
  code
  status
  min_deposit
  max_deposit
  logo_url
  description
  rates {
    duration
    duration_unit
    rate
    type
  }
`;

const GET_SAVINGS_PARTNER_PRODUCTS = stockGraphql(`
  query savings_products($partnerId: ID!) {
    savings_products(partnerId: $partnerId) {
      ${PRODUCT_FIELDS}
    }
  }
`);

export const SAVINGS_PROMOTION = stockGraphql(`
  query savings_promotion($product_id: ID!, $amount: Float!, $promotion_code: String!) {
    savings_promotion(product_id: $product_id, amount: $amount, promotion_code: $promotion_code) {
      is_valid
      rate
      remaining_amount
    }
  }
`);

interface PromotionDocument {
  code: string;
  enabled: boolean;
  rate: number;
}

/** Marks a customer without an account: a first deposit will get the promotion. */
const NOT_COUNTED_YET = 1;

/** What the promotion still gives the customer. Without an answer what was known of it stands. */
const getSavingsPromotion = async (productId: string, minDeposit: number, { code = '', rate = 0 }) => {
  const { kafiAccount, promotion } = store.getState().savingKafiPartner;
  if (kafiAccount?.status !== SavingsKafiAccountStatus.APPROVED)
    return { rate, bonusEligibleRemainingDeposit: NOT_COUNTED_YET };
  const { data } = await askStock(SAVINGS_PROMOTION, {
    variables: { product_id: productId, amount: 1, promotion_code: code },
  });
  const offer = data?.savings_promotion;
  if (!offer && promotion?.code === code) return promotion;
  const remaining = offer?.remaining_amount ?? 0;
  // What is left must be enough for a deposit.
  if (remaining <= minDeposit) return { rate: 0, bonusEligibleRemainingDeposit: 0 };
  return { rate: offer?.rate ?? 0, bonusEligibleRemainingDeposit: remaining };
};

/** Reads the running promotion into the store. Without a document the last one stands. */
export const fetchKafiPromotionData = async (productId: string, minDeposit = 0) => {
  const path = DocumentPath.configs_sc_lending_promotion;
  const document = await getCollections<PromotionDocument>(path).catch(() => undefined);
  if (!document) return;
  const { code = '', enabled = false } = document;
  const part = await getSavingsPromotion(productId, minDeposit, document);
  store.dispatch(updatePromotion({ ...part, code, enabled }));
};

type Products = SavingsProduct[] | undefined;

const readProducts = async (): Promise<Products> => {
  const id = await partnerId();
  if (!id) return undefined;
  const { data } = await askStock(GET_SAVINGS_PARTNER_PRODUCTS, { variables: { partnerId: id } });
  return data?.savings_products ?? undefined;
};

const keepProducts = async (products: Products): Promise<Products> => {
  if (!products) return undefined;
  const [first] = products;
  if (first) await fetchKafiPromotionData(first.id, first.min_deposit ?? 0);
  store.dispatch(updateKafiProducts({ kafiProducts: products }));
  return store.getState().savingKafiPartner.kafiProducts;
};

/** Asks for the products, and with them for the customer's rates: `list` is both, as the store then holds it. */
export const askKafiProducts = () => {
  const products = readProducts();
  return { products, list: products.then(keepProducts) };
};

/** Reads the products on sale into the store; nothing when they can't be read. */
export const getListKafiProducts = () => askKafiProducts().list;
