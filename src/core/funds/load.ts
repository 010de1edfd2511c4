import { fetchMFPartnerEntryPoint } from './access';
import { readFundAccount } from './account';
import { readDCHoldings } from './orders';
import { readFundPartner } from './partner';
import { readOpeningSteps } from './steps';

/** What the app knows of the fund partner after a sign-in. */
export const initFundPartner = async () => {
  const partner = await readFundPartner();
  if (!partner) return;
  await Promise.all([
    readOpeningSteps(),
    fetchMFPartnerEntryPoint(partner.id),
    readDCHoldings(),
    readFundAccount(),
  ]);
};
