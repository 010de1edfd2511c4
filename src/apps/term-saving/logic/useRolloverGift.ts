import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { dayjs, serverNow } from '@/core/utils';

interface GiftEntry {
  /** The product that the money rolls into. */
  pid: string;
  /** In months. */
  term: number;
  start_date: string;
  end_date: string;
  /** A yearly fraction, on top of the product's rate. */
  bonus_rate: number;
}

interface GiftConfiguration {
  blog_url: string;
  products: GiftEntry[];
}

/** Only new terms of so many days are rewarded. */
const REWARDED_TERM = 30;
const NONE: GiftEntry[] = [];

/** Whether the new term would begin while the gift is given: on `date`, or when a term from now has ended. */
export const validateTime = ({ start_date, end_date, term }: GiftEntry, date?: dayjs.ConfigType) => {
  const begin = date ? dayjs(date) : dayjs(serverNow()).add(term, 'month');
  return (
    !begin.isBefore(dayjs(start_date)) &&
    !begin.isAfter(dayjs(end_date)) &&
    dayjs(start_date).isValid() &&
    dayjs(end_date).isValid()
  );
};

/** The extra rates for money that goes on saving. */
export const useTSRolloverGift = () => {
  const { data } = useQueryDocument<GiftConfiguration>(DocumentPath.ts_rollover_gift);
  const { blog_url, products = NONE } = data;
  return {
    blog_url,
    products,
    /** For a term that ends on `date`. */
    getFirstRolloverBonus: (date?: dayjs.ConfigType) => products.find((entry) => validateTime(entry, date)),
    getRolloverBonus: (pid?: string | null, duration?: number | null, date?: string | null) => {
      if (duration !== REWARDED_TERM) return undefined;
      const entry = products.find((product) => product.pid === pid);
      return entry && validateTime(entry, date) ? entry : undefined;
    },
    validateTime,
  };
};
