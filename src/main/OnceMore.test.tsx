import { act, fireEvent, screen } from '@testing-library/react-native';
import { services } from '@/core/graphql/services';
import { forgetCustomer, store, updateUserInfo } from '@/core/state';
import { lock, unlock } from '@/core/state/slices/pinCode';
import { draw } from '@/testing/draw';
import { openApp } from '@/testing/openApp';
import { OnceMore } from './OnceMore';
import './OnceMoreQuestion';
import { ScreenFrame } from './ScreenFrame';

const first = { kind: 'withdrawal', what: '2,000,000 đ', at: Date.parse('2026-12-25T10:05:00') } as const;
const QUESTION = /^Lệnh rút 2,000,000 đ lúc 10:05.* đã được tiếp nhận\. Rút thêm 2,000,000 đ nữa\?$/;
const YES = 'Có, thêm lần nữa';

let now = Date.now();
beforeEach(async () => {
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  store.dispatch(updateUserInfo({ id: 'a', has_pin_code: true }));
  await openApp({ routes: {}, open: [['HomeTabBar']], above: <OnceMore /> });
});
afterEach(() => jest.restoreAllMocks());

const ask = async () => {
  const answer = jest.fn();
  await act(async () => void services.askForMore(first).then(answer));
  return answer;
};
const press = (label: string) => fireEvent.press(screen.getByText(label));

test('a press that was meant for what lies below answers nothing; two questions at once are one', async () => {
  const answer = await ask();
  await screen.findByText(QUESTION);
  expect(await ask()).toHaveBeenCalledWith(undefined);
  await press(YES);
  expect(answer).not.toHaveBeenCalled();
  now += 1000;
  await press(YES);
  expect(answer).toHaveBeenCalledWith(true);
});

test('the question waits behind the lock, and ends with the session', async () => {
  await act(() => void store.dispatch(lock()));
  const answer = await ask();
  expect(screen.queryByText(QUESTION)).toBeNull();
  await act(() => void store.dispatch(unlock()));
  await screen.findByText(QUESTION);
  await act(() => void store.dispatch(forgetCustomer()));
  expect(answer).toHaveBeenCalledWith(undefined);
});

test('who wanted no more reads on the next screen, and on no later one, that it shows the first', async () => {
  services.showFirst(first.at);
  await draw(<ScreenFrame route="FSWithdrawSuccessScreen">{null}</ScreenFrame>);
  await screen.findByText(/^Đây là lần trước, lúc 10:05/);
  for (const pass of [0, 60_000]) {
    await screen.unmount();
    if (pass) services.showFirst(first.at);
    now += pass;
    await draw(<ScreenFrame route="FSWithdrawSuccessScreen">{null}</ScreenFrame>);
    expect(screen.queryByText(/^Đây là lần trước/)).toBeNull();
  }
});
