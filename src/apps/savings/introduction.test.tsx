import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { AMOUNTS } from '@/core/onboarding/config';
import { initFS } from '@/core/savings';
import { forgetCustomer, saveAppSetting, store, updateUserInfo } from '@/core/state';
import { PromotionBanner } from '@/libs/ui';
import { connectBackend, signInAs } from '@/testing/backend';
import { draw } from '@/testing/draw';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { FSCard } from './components/introduction';
import { OnboardingSuggestionAmount } from './components/OnboardingSuggestionAmount';
import { savingsRoutes } from './routes';
import './screens/SavingsOnboardingScreen';
import { texts } from './texts';

let backend: ReturnType<typeof connectBackend>;
beforeAll(() => texts.load());
beforeEach(async () => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  await signInAs('premium');
});

const ONBOARDING = 'documents/configs/onboarding';
const CHALLENGE = 'Thử thách một câu hỏi';

test.each([
  ['shows to who holds no savings and has not answered', true, null, {}, true],
  ['is switched off', false, null, {}, false],
  ['goes after a wrong answer', true, false, {}, false],
  ['goes after a right answer', true, true, {}, false],
  ['goes with the first savings', true, null, { group_savings: true }, false],
])('the challenge %s', async (_, enabled, completed_challenge, invested_status, isShown) => {
  store.dispatch(updateUserInfo({ completed_challenge, invested_status }));
  backend.control.documents.change({ path: ONBOARDING, fields: { promotion: { banner: { enabled } } } });
  await draw(<PromotionBanner products={[{ name: 'Một tháng' }, { name: 'Ba tháng' }]} />);
  await settled(backend);
  expect(!!screen.queryByText(CHALLENGE)).toBe(isShown);
  expect([!!screen.queryByText('Một tháng'), !!screen.queryByText('Ba tháng')]).toEqual([isShown, false]);
});

test("the tier's flexible offer, its fee taken off once, is for referred customers without savings", async () => {
  await initFS();
  store.dispatch(updateUserInfo({ referred_code: 'BAN123', invested_status: {} }));
  await draw(<FSCard />);
  await fireEvent.press(await screen.findByText('5.0%/năm'));
  expect(store.getState().onboardingV2).toMatchObject({
    productType: 'fs',
    saDeposit: { productInfo: { pid: 'offer-flexible-diamond', maxDepositAmount: 500_000_000 } },
  });
  await waitFor(() => store.dispatch(updateUserInfo({ invested_status: { savings: true } })));
  await waitFor(() => expect(screen.queryByText('5.0%/năm')).toBeNull());
});

test('what is new shows what the document says, and counts as seen however it is left', async () => {
  store.dispatch(saveAppSetting({ isSeenSAOnboarding: false }));
  const news = { first: { icon: 'a.svg', title: 'Tin một', content: 'Nội <bold>dung</bold>' } };
  await openApp({ routes: savingsRoutes, open: [['SavingsHomeScreen'], ['SavingsOnboardingScreen']] });
  expect(await screen.findByText('Lãi suất hấp dẫn')).toBeTruthy();
  expect(store.getState().appSetting.isSeenSAOnboarding).toBe(false);
  await fireEvent.press(screen.getByTestId(/nav_bar_back\.touch_area/));
  await waitFor(() => expect(openScreens()).toEqual(['SavingsHomeScreen']));
  expect(store.getState().appSetting.isSeenSAOnboarding).toBe(true);

  backend.control.documents.change({ path: 'documents/saving/saving_onboarding', fields: news });
  await openApp({ routes: savingsRoutes, open: [['SavingsHomeScreen'], ['SavingsOnboardingScreen']] });
  expect(await screen.findByText('Tin một')).toBeTruthy();
  expect(screen.queryByText('Lãi suất hấp dẫn')).toBeNull();
});

test('the default amount is taken at once, another one when it is pressed', async () => {
  const onValueChange = jest.fn();
  const Choice = () => {
    const [amount, setAmount] = useState(0);
    onValueChange(amount);
    return <OnboardingSuggestionAmount data={AMOUNTS} value={amount} onValueChange={setAmount} />;
  };
  await draw(<Choice />);
  expect(onValueChange).toHaveBeenLastCalledWith(5_000_000);
  await fireEvent.press(screen.getByText('2,000,000'));
  expect(onValueChange).toHaveBeenLastCalledWith(2_000_000);
});
