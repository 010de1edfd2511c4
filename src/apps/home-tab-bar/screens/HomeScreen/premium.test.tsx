import { waitFor } from '@testing-library/react-native';
import { store } from '@/core/state';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { seededCustomers } from '../../../../../backend/index';
import { usePremiumHome } from './usePremiumHome';

const Home = () => {
  usePremiumHome();
  return null;
};

test('the premium home, too, learns that the identity has to be proved anew', async () => {
  const { control } = connectBackend();
  await clearCustomer();
  control.kyc.demand({ customerId: seededCustomers.premium.id, reason: 'idcard_expired' });
  await signInAs('premium');
  await openApp({ routes: { MenuScreen: Home }, open: [['MenuScreen']] });
  await waitFor(() =>
    expect(store.getState().kyc.needReKyc).toEqual({ isForceUpdate: true, reason: 'idcard_expired' }),
  );
});
