import { getSavingsKafiAccountInfo } from './account';
import { getPartnerMaintenance, getSavingsPartner } from './partner';
import { getListKafiProducts } from './products';

/** What the app knows of the savings partner after a sign-in. */
export const initPartnerSavings = async () => {
  const partner = await getSavingsPartner();
  if (!partner) return;
  void getPartnerMaintenance();
  // The promotion depends on the account.
  await getSavingsKafiAccountInfo({ withPortfolio: true });
  await getListKafiProducts();
};
