// When the partner handles withdrawals.
import { askStock, stockGraphql } from '@/core/graphql';
import { SAVING_KAFI_CODE } from '@/core/partner-savings';

const GET_PARTNER_WORKING_TIME = stockGraphql(`
  query savings_partner_working_time {
    savings_partner_working_time
  }
`);

/** Two moments of today. */
export interface WorkingTime {
  from: string;
  to: string;
}

export const getKafiWorkingTime = async () => {
  const { data } = await askStock(GET_PARTNER_WORKING_TIME, {});
  const hours = data?.savings_partner_working_time as Record<string, WorkingTime> | null | undefined;
  return hours?.[SAVING_KAFI_CODE];
};
