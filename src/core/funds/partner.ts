import { updatePartner, type MfPartner } from '@/apps/mutual-fund/state';
import { Config } from '../config';
import { stockGraphql, useLazyStockQuery } from '../graphql';
import { store } from '../state';

/** The code of the company through which customers hold funds. */
export const MF_DC_CODE = 'DRAGON_CAPITAL';

/** Its customer service. */
export const MF_DC_CONTACT_INFO = { phone: Config.FUND_PARTNER_HOTLINE, email: Config.FUND_PARTNER_EMAIL };

const GET_MF_PARTNER = stockGraphql(`
  query mf_partner($code: String) {
    mf_partner(code: $code) {
      id
      code
      name
      funds {
        id
        code
        name
        nav
      }
    }
  }
`);

/** Loads the fund partner with its funds into the store. */
export const useMFPartner = () => {
  const [load, { data, loading }] = useLazyStockQuery(GET_MF_PARTNER);
  const getMFPartner = async (options: { variables: { code: string } }) => {
    const answer = await load(options);
    const partner = answer.data?.mf_partner as MfPartner | null | undefined;
    if (partner) store.dispatch(updatePartner({ data: partner }));
    return answer;
  };
  return { getMFPartner, partner: data?.mf_partner ?? undefined, loading };
};
