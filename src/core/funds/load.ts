import { fetchMFPartnerEntryPoint } from './access';
import { getROVOVAccount } from './account';
import { getMFDCPortfolios } from './orders';
import { readFundPartner } from './partner';
import { getMFPartnerIntegrationSteps } from './steps';

let isIncomplete = false;

/** What the app knows of the fund partner after a sign-in: the customer's total counts it. */
export const initFundPartner = async () => {
  const partner = await readFundPartner();
  const parts = partner
    ? await Promise.all([
        getMFPartnerIntegrationSteps(),
        fetchMFPartnerEntryPoint(partner.id),
        getMFDCPortfolios(),
        getROVOVAccount(),
      ])
    : [undefined];
  isIncomplete = parts.includes(undefined);
};

/** Reads it again when a part could not be read. */
export const completeFundPartner = async () => {
  if (isIncomplete) await initFundPartner();
};
