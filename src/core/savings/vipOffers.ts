import { DocumentPath, useSubscriberDocument } from '../cloud';
import type { VipWhitelistEntry } from './memberOffers';

interface SpecialProducts {
  whitelist: VipWhitelistEntry[];
  policy_url: string;
}

const NOBODY: VipWhitelistEntry[] = [];

/** Whom the configuration offers special products, and the page with the conditions. */
export const useVipOffers = () => {
  const { data } = useSubscriberDocument<SpecialProducts>(DocumentPath.vip_configs_special_products);
  return { whitelist: data.whitelist ?? NOBODY, policyUrl: data.policy_url };
};
