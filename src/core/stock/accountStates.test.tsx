import { screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { FRSAccountStatus } from '@/core/constants/stock';
import { store } from '@/core/state';
import { setFRSAccountStatus, setRodizoAccount } from '@/core/state/slices/stock';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { brokerAccountOf, knowAccounts, ownAccountOf, partnerAccountOf, useAccountStates } from '.';

afterEach(clearCustomer);

const states = () => {
  const { stock } = store.getState();
  return [ownAccountOf(stock), brokerAccountOf(stock), partnerAccountOf(stock)];
};

test('only an answer tells that there is no account', async () => {
  const { control } = connectBackend();
  await signInAs('verified');
  control.faults.add({ kind: 'failing', path: '/graphql' });
  await knowAccounts();
  // A firm whose login has run out has told nothing about the account.
  store.dispatch(setRodizoAccount({ tokenExpired: true }));
  expect(states()).toEqual(['unknown', 'unknown', 'unknown']);
  control.faults.clear();
  await knowAccounts();
  expect(states()).toEqual(['none', 'none', 'none']);
  store.dispatch(setFRSAccountStatus({ status: FRSAccountStatus.NEW }));
  expect(states()[0]).toBe('none');
});

test('a firm that does not answer keeps nobody from the others', async () => {
  const { holdAnswer } = connectBackend();
  await signInAs('investor');
  const { answer } = holdAnswer({ operation: 'st_partner_main_account' });
  const known = knowAccounts();
  await waitFor(() => expect(states()).toEqual(['ready', 'ready', 'unknown']));
  answer();
  await known;
  await waitFor(() => expect(states()).toEqual(['ready', 'ready', 'ready']));
});

const Own = () => <Text>{useAccountStates(['own']).own}</Text>;

test('a firm that has told nothing is asked again while the customer looks on, and no other one', async () => {
  const { control, sent } = connectBackend();
  await signInAs('investor');
  control.faults.add({ kind: 'failing', operation: 'get_frs_stock_account' });
  await openApp({ routes: { MenuScreen: Own }, open: [['MenuScreen']] });
  await screen.findByText('unknown');
  await waitFor(() => expect(sent.some(({ body }) => body.includes('get_frs_stock_account'))).toBe(true));
  control.faults.clear();
  await screen.findByText('ready');
  expect(states()).toEqual(['ready', 'unknown', 'unknown']);
});
