import { forgetCustomer, store, updateUserInfo } from '@/core/state';
import { setNextScreen, setStartFromScreen } from '@/core/state/slices/kyc';
import { leaveKYC } from './leaveKYC';

const mockWay: unknown[][] = [];
jest.mock('@/core/navigation', () => ({
  ...jest.requireActual('@/core/navigation'),
  isOpen: (name: string) => name !== 'PaymentInfoScreen',
  navigate: (...to: unknown[]) => mockWay.push(to),
  popTo: (name: string) => mockWay.push(['back to', name]),
  popToTop: () => mockWay.push(['to the first screen']),
}));

const CONTRACT = ['ContractScreen', { preventGoBack: false, backToScreen: 'HomeScreen' }];
const NEXT = { name: 'GiftHomeScreen', params: { tab: 1 } };

type Case = {
  from?: string;
  status: 'success' | 'pending';
  next?: typeof NEXT;
  signed?: boolean;
  way: unknown[][];
};

test.each<Case>([
  { status: 'success', way: [['back to', 'HomeTabBar']] },
  { from: 'HomeTabBar', status: 'success', way: [['back to', 'HomeTabBar'], CONTRACT] },
  { from: 'HomeTabBar', status: 'success', signed: true, way: [['back to', 'HomeTabBar']] },
  { from: 'HomeTabBar', status: 'pending', way: [['back to', 'HomeTabBar']] },
  { from: 'UserContractScreen', status: 'success', next: NEXT, way: [[NEXT.name, NEXT.params]] },
  { from: 'PaymentInfoScreen', status: 'success', way: [['back to', 'HomeTabBar'], CONTRACT] },
  { from: 'PaymentInfoScreen', status: 'pending', way: [['back to', 'HomeTabBar']] },
  { from: 'UserContractScreen', status: 'pending', next: NEXT, way: [['back to', 'UserContractScreen']] },
  {
    from: 'STRodizoIntroductionScreen',
    status: 'pending',
    way: [['to the first screen'], ['StockApp', { screen: 'STPortfolioScreen' }]],
  },
])('a check from $from that ends in $status', ({ from, status, next, signed, way }) => {
  store.dispatch(forgetCustomer());
  store.dispatch(updateUserInfo({ confirm_contract: signed }));
  store.dispatch(setStartFromScreen(from));
  store.dispatch(setNextScreen(next));
  mockWay.length = 0;
  leaveKYC(status);
  expect(mockWay).toEqual(way);
});

test('only a check that succeeded lets the status screen ask for the review again', () => {
  store.dispatch(forgetCustomer());
  store.dispatch(setStartFromScreen('KYCStatusDetail'));
  leaveKYC('pending');
  expect(store.getState().stock.completedEKYC).toBeFalsy();
  leaveKYC('success');
  expect(store.getState().stock.completedEKYC).toBe(true);
});

test('a selfie that the home asked for asks for no review', () => {
  store.dispatch(forgetCustomer());
  store.dispatch(setStartFromScreen('HomeScreen'));
  leaveKYC('success');
  expect(store.getState().stock.completedEKYC).toBeFalsy();
});
