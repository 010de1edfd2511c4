import { renderHook } from '@testing-library/react-native';
import { AppState, Platform } from 'react-native';
import { engagement } from '@/platform/engagement';
import { permissions } from '@/platform/permissions';
import { recordedCalls } from '@/platform/recorded-calls';
import { nextTurn } from '@/testing/turns';
import {
  logEvent,
  useLogEvent,
  useLogScreen,
  useLogSignUpSuccess,
  useLogUser,
  useLogUserTap,
  useTrackingPermission,
  withoutToken,
} from '.';
import { getAllCTAppInboxMessage, getCTAppInboxCreatedAt } from './engagement';

const heard = () => recordedCalls.map(({ service, call, values }) => [service, call, ...values]);
const heardBy = (service: string) => recordedCalls.filter((call) => call.service === service);
const use = async <Result>(hook: () => Result) => (await renderHook(hook)).result.current;

beforeEach(() => void recordedCalls.splice(0));
afterEach(() => jest.restoreAllMocks());

test('an event goes to all four services after the turn, in the order of the events', async () => {
  const log = await use(useLogEvent);
  log('first', { amount: 1 });
  log('second');
  expect(recordedCalls).toEqual([]);
  await nextTurn();
  expect(heard()).toEqual([
    ['analytics', 'logEvent', 'first', { amount: 1 }],
    ['engagement', 'logEvent', 'first', { amount: 1 }],
    ['support-chat', 'logEvent', 'first', { amount: 1 }],
    ['attribution', 'logEvent', 'first', { amount: 1 }],
    ['analytics', 'logEvent', 'second', undefined],
    ['engagement', 'logEvent', 'second', undefined],
    ['support-chat', 'logEvent', 'second', undefined],
    ['attribution', 'logEvent', 'second', {}],
  ]);
});

test('outside components an event goes out at once, also past a failing service, but not to attribution', () => {
  jest.spyOn(engagement, 'logEvent').mockImplementation(() => {
    throw new Error('not started');
  });
  logEvent('graphql_error', { code: 500 });
  expect(heard()).toEqual([
    ['analytics', 'logEvent', 'graphql_error', { code: 500 }],
    ['support-chat', 'logEvent', 'graphql_error', { code: 500 }],
  ]);
});

test('a screen view reaches all services but the support chat', async () => {
  const log = await use(useLogScreen);
  log('FSHistory', { screen_name: 'History' });
  await nextTurn();
  expect(heard()).toEqual([
    ['analytics', 'logEvent', 'screen_view', { screen_class: 'FSHistory', screen_name: 'History' }],
    ['engagement', 'logScreenView', 'FSHistory'],
    ['engagement', 'logEvent', 'screen_view', { name: 'FSHistory' }],
    ['attribution', 'logEvent', 'screen_view', { name: 'FSHistory' }],
  ]);
});

test('a partial customer record empties nothing of the engagement profile', async () => {
  const log = await use(useLogUser);
  log({ user_id: 'u1', first_name: 'An', last_name: 'Lê', email: 'an@example.com', reward_balance: '0' });
  log({ user_id: 'u1', customer_tier: 'gold' });
  await nextTurn();
  const [whole, partial] = heardBy('engagement').map(({ values }) => values[0]);
  expect(whole).toMatchObject({
    Name: 'An Lê',
    Identity: 'u1',
    Email: 'an@example.com',
    ct_reward_balance: '0',
  });
  expect(partial).toEqual({ user_id: 'u1', customer_tier: 'gold', Identity: 'u1' });
  expect(heardBy('attribution')[0]?.values).toEqual(['u1']);
});

test('a named event carries its listed keys and nothing else that it is given', async () => {
  const logSignUp = await use(useLogSignUpSuccess);
  const values = { method: 'phone', password: 'secret-1', otp: '123456' };
  logSignUp(values);
  const logTap = await use(useLogUserTap);
  logTap({ screen_name: 'HomeScreen', label: 'Nạp tiền', extraParams: { label: 'deposit', amount: 5 } });
  await nextTurn();
  expect(heardBy('analytics').map(({ values: sent }) => sent)).toEqual([
    ['sign_up_success', { method: 'phone' }],
    ['user_tap', { screen_name: 'HomeScreen', label: 'deposit', amount: 5 }],
  ]);
});

test('no service hears a number, a name or an address of the customer or of a friend', async () => {
  const log = await use(useLogEvent);
  log('gift_set_receiver', { receiver_phone: '0901234567', receiver_name: 'Lê An', from_phonebook: true });
  log('insurance_moto_input_infor', {
    license_plates: '29A1-12345',
    engine_number: '',
    planId: '0123456789012',
  });
  logEvent('news_send_chat', { message: 'Gọi mình số +84 901 234 567, mua 100000000 nhé' });
  await nextTurn();
  for (const service of ['analytics', 'engagement', 'support-chat'])
    expect(heardBy(service).map(({ values }) => values[1])).toEqual([
      { message: 'Gọi mình số ***, mua 100000000 nhé' },
      { receiver_phone: '***', receiver_name: '***', from_phonebook: true },
      { license_plates: '***', engine_number: '', planId: '0123456789012' },
    ]);
  expect(JSON.stringify(heardBy('attribution'))).not.toMatch(/Lê An|0901|29A1/);
});

describe('the tracking permission', () => {
  const comeBack = async () => {
    const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
    const { unmount } = await renderHook(useTrackingPermission);
    for (const [, report] of listen.mock.calls) report('active');
    await nextTurn();
    await nextTurn();
    await unmount();
  };

  test.each([
    ['denied', 'granted', [true]],
    ['unavailable', 'unavailable', [false]],
    ['blocked', 'blocked', []],
    ['granted', 'granted', []],
  ] as const)('when it is %s and the answer is %s', async (status, answer, logged) => {
    jest.spyOn(permissions, 'check').mockResolvedValue(status);
    jest.spyOn(permissions, 'request').mockResolvedValue(answer);
    await comeBack();
    expect(heardBy('analytics').map(({ values }) => values)).toEqual(
      logged.map((allowed_tracking) => ['permission_responsed', { allowed_tracking }]),
    );
  });

  test('is never asked on Android', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    const check = jest.spyOn(permissions, 'check');
    await comeBack();
    expect(check).not.toHaveBeenCalled();
  });
});

test('the inbox reads texts and records, and leaves out what it cannot read', async () => {
  const entries = ['{"_id":"a","id":"x"}', '{broken', 'null', { _id: '', id: 'b' }];
  jest.spyOn(engagement, 'getInboxMessages').mockResolvedValueOnce(entries).mockResolvedValueOnce(null);
  expect((await getAllCTAppInboxMessage()).map(({ id }) => id)).toEqual(['a', 'b']);
  expect(await getAllCTAppInboxMessage()).toEqual([]);
  expect(getCTAppInboxCreatedAt(Date.now() / 1000 - 7200)).toBe('2 giờ trước');
});

test.each([
  [
    `https://partner-securities.example/securities/vi/order/${'Kx0'.repeat(14)}?account=1`,
    'https://partner-securities.example/securities/vi/order',
  ],
  [
    'https://link.tamberlow.example/gift-sa/34fe12be-82de-44e3-8fcd-d9692ea19208?utm_source=sms',
    'https://link.tamberlow.example/gift-sa',
  ],
])('our records have no address that opens something: %s', (address, recorded) => {
  expect(withoutToken(address)).toBe(recorded);
});
