import { aiChat } from './ai-chat/index.ts';
import { bank } from './bank/index.ts';
import { community } from './community/index.ts';
import { contacts } from './contacts/index.ts';
import { documents } from './documents/index.ts';
import { clock, faults } from './frame/controls.ts';
import { outside } from './frame/outside.ts';
import { fundPartner } from './fund-partner/index.ts';
import { funds } from './funds/index.ts';
import { gifts } from './gifts/index.ts';
import { groupSaving } from './group-saving/index.ts';
import { identity } from './identity/index.ts';
import { insurance } from './insurance/index.ts';
import { issuer } from './issuer/index.ts';
import { kyc } from './kyc/index.ts';
import { notifications } from './notifications/index.ts';
import { phone } from './phone/index.ts';
import { partnerSavings } from './partner-savings/index.ts';
import { pictures } from './pictures/index.ts';
import { portfolio } from './portfolio/index.ts';
import { profile } from './profile/index.ts';
import { push } from './push/index.ts';
import { realEstate } from './real-estate/index.ts';
import { referral } from './referral/index.ts';
import { savings } from './savings/index.ts';
import { site } from './site/index.ts';
import { brokerAccount } from './stocks/broker-account/index.ts';
import { stockFollow } from './stocks/follow/index.ts';
import { stockGifts } from './stocks/gifts/index.ts';
import { stocks } from './stocks/market/index.ts';
import { stockMilestones } from './stocks/milestones/index.ts';
import { stockMoves } from './stocks/moves/index.ts';
import { partnerMoney } from './stocks/partner-money/index.ts';
import { stockThemes } from './stocks/themes/index.ts';
import { partnerPages } from './stocks/partner-pages/index.ts';
import { trading } from './stocks/trading/index.ts';
import { system } from './system/index.ts';
import { tiers } from './tiers/index.ts';
import { uploads } from './uploads/index.ts';
import { wallet } from './wallet/index.ts';

/** Every domain, in the order in which it is seeded. */
export const domains = {
  clock,
  faults,
  outside,
  identity,
  kyc,
  issuer,
  push,
  documents,
  uploads,
  system,
  pictures,
  bank,
  profile,
  stocks,
  stockFollow,
  savings,
  trading,
  stockThemes,
  stockMoves,
  partnerMoney,
  partnerPages,
  brokerAccount,
  stockMilestones,
  stockGifts,
  contacts,
  groupSaving,
  gifts,
  insurance,
  partnerSavings,
  realEstate,
  funds,
  fundPartner,
  wallet,
  portfolio,
  tiers,
  referral,
  notifications,
  community,
  aiChat,
  site,
  phone,
};
