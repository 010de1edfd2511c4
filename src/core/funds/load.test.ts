import { forgetCustomer, store } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { buyAtFundPartner, openFundAccount } from '../../../backend/fund-partner/testing';
import { seededCustomers } from '../../../backend/index';
import { updateFundPartner, initFundPartner } from '.';

test('holdings that could not be read after the sign-in, and those that have changed, are read later', async () => {
  store.dispatch(forgetCustomer());
  const backend = connectBackend();
  const { id } = seededCustomers.invested;
  openFundAccount(backend, id);
  buyAtFundPartner(backend, id, 'dc-fund-dcds', 2_000_000);
  await signInAs('invested');
  const holdings = () => store.getState().dcAccount.portfolios;

  backend.control.faults.add({ kind: 'failing', operation: 'mf_partner_user_portfolios', times: 1 });
  await initFundPartner();
  expect(holdings()).toEqual([]);
  await updateFundPartner();
  expect(holdings()).toHaveLength(1);
  buyAtFundPartner(backend, id, 'dc-fund-dcbf', 2_000_000);
  await updateFundPartner();
  expect(holdings()).toHaveLength(2);
});
