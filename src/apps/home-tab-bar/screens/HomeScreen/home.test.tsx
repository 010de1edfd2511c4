import { act, waitFor } from '@testing-library/react-native';
import { goBack, navigate } from '@/core/navigation';
import { initPortfolio } from '@/core/portfolio';
import { portfolioBalance } from '@/core/portfolio/totals';
import { getKYCState, onSignedIn } from '@/core/session';
import { startLoads } from '@/core/session/loaders';
import { store } from '@/core/state';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { seededCustomers } from '../../../../../backend/index';
import { approveAccount, saveAtPartner } from '../../../../../backend/partner-savings/testing';
import { useDefaultHome } from './useDefaultHome';
import { usePremiumHome } from './usePremiumHome';

const Premium = () => {
  usePremiumHome();
  return null;
};
const Default = () => {
  useDefaultHome();
  return null;
};

onSignedIn('portfolio', initPortfolio);
const load = () => startLoads(store.getState().user!)('portfolio');
const open = (Home: () => null) =>
  openApp({ routes: { MenuScreen: Home }, open: [['MenuScreen']], others: ['SettingScreen'] });

let backend: ReturnType<typeof connectBackend>;
beforeEach(async () => {
  backend = connectBackend();
  await clearCustomer();
  await signInAs('premium');
});

test('the premium home, too, learns that the identity has to be proved anew', async () => {
  backend.control.kyc.demand({ customerId: seededCustomers.premium.id, reason: 'idcard_expired' });
  await open(Premium);
  await waitFor(() =>
    expect(store.getState().kyc.needReKyc).toEqual({ isForceUpdate: true, reason: 'idcard_expired' }),
  );
});

test('the home learns on a later visit that a clerk has verified the customer', async () => {
  const { id } = seededCustomers.new;
  await clearCustomer();
  await signInAs('new');
  backend.store.customers.get(id)!.kyc = {
    ...backend.store.customers.get(seededCustomers.verified.id)!.kyc!,
    status: 'pending',
  };
  await getKYCState();
  await open(Default);
  await act(() => navigate('SettingScreen'));
  backend.store.customers.get(id)!.kyc!.status = 'approved';
  await act(goBack);
  await waitFor(() => expect(store.getState().user?.kyc?.status).toBe('approved'));
});

test.each([
  ['default', Default],
  ['premium', Premium],
])('the %s home finds what the sign-in has read, and reads it anew on later visits', async (_, Home) => {
  const timesRead = async () => {
    await settled(backend);
    return backend.sent.filter(({ body }) => body.includes('portfolioSavingsV2')).length;
  };
  await load();
  await open(Home);
  expect(await timesRead()).toBe(1);
  await act(() => navigate('SettingScreen'));
  await act(goBack);
  expect(await timesRead()).toBe(2);
});

test.each([
  ['default', Default],
  ['premium', Premium],
])('the total of the %s home knows what has been saved at the partner meanwhile', async (_, Home) => {
  const { id } = seededCustomers.premium;
  approveAccount(backend, id);
  await signInAs('premium');
  await load();
  await open(Home);
  await act(() => navigate('SettingScreen'));
  await settled(backend);
  const before = portfolioBalance(store.getState());
  saveAtPartner(backend, id, 'kafi-kf-90', 5_000_000);
  await act(goBack);
  await waitFor(() => expect(portfolioBalance(store.getState())).toBe(before + 5_000_000));
});

test('the home reads what the sign-in could not read', async () => {
  backend.control.faults.add({ kind: 'failing', path: '/api', times: 2 });
  await load();
  await open(Default);
  await waitFor(() => expect(store.getState().portfolio?.savings_balance).toBeGreaterThan(0));
});
