import { clearUser, forgetCustomer, saveAppSetting, setUnreadCount, store, updateUserInfo } from '.';
import { updateTsProductEnableFlag } from './slices/ts';
import { clearInvestmentPackageDetail, saveInvestmentPackageDetail } from './slices/re';
import { setRodizoAccount } from './slices/stock';
import { updateMotorInsuranceInformation } from './slices/insurance';
import { updateGSreminder } from './slices/gsReminder';
import { updateLatestFSOffer } from './slices/fs';
import { setKYCInfo } from './slices/kyc';
import { saveName, saveReferralCode } from './slices/auth';

const user = () => store.getState().user;

test('new fields of the customer are laid over the old ones, deeply, and a new list replaces the old', () => {
  store.dispatch(updateUserInfo({ has_pin_code: true }));
  expect(user()).toEqual({ has_pin_code: true });
  store.dispatch(
    updateUserInfo({
      avatar: 'a.png',
      kyc: { status: 'pending', address: 'Huế' },
      user_credits: [{ id: '1' }],
    }),
  );
  store.dispatch(updateUserInfo({ avatar: undefined, kyc: { status: 'approved' }, user_credits: [] }));
  expect(user()).toEqual({
    has_pin_code: true,
    avatar: 'a.png',
    kyc: { status: 'approved', address: 'Huế' },
    user_credits: [],
  });
  store.dispatch(updateUserInfo({ avatar: null }));
  expect(user()?.avatar).toBeNull();
  store.dispatch(clearUser());
  expect(user()).toBeNull();
  store.dispatch(updateUserInfo(undefined));
  expect(user()).toEqual({});
});

test('what a real-estate screen hands on is merged place by place, lists too', () => {
  const shown = () => store.getState().re.investmentPackageDetail;
  const save = (transactions: object[]) =>
    store.dispatch(saveInvestmentPackageDetail({ transactions } as never));
  save([{ id: 'x', amount: 1 }, { id: 'y' }]);
  save([{ id: 'a' }]);
  expect(shown()).toEqual({ transactions: [{ id: 'a', amount: 1 }, { id: 'y' }] });
  store.dispatch(saveInvestmentPackageDetail({ transactions: null }));
  expect(shown()).toEqual({ transactions: null });
  store.dispatch(clearInvestmentPackageDetail());
  expect(shown()).toBeNull();
});

test('settings are saved together; those with an action of their own are not', () => {
  const payload = { isHideBalance: true, reclaimRewardId: '', mfListingSort: undefined, lang: 'en' };
  store.dispatch(saveAppSetting(payload));
  expect(store.getState().appSetting).toMatchObject({
    isHideBalance: true,
    mfListingSort: 'amount',
    lang: 'vi',
  });
});

test('the next customer finds nothing of the one before, but the phone its settings, a waiting code and everybody’s reminders', () => {
  const { appSetting, ...fresh } = store.getState();
  store.dispatch(saveReferralCode({ refCode: 'HA2024', fromDeepLink: true }));
  store.dispatch(updateTsProductEnableFlag(false));
  const waiting = store.getState();

  store.dispatch(saveName({ firstName: 'Hà', lastName: 'Lê' }));
  store.dispatch(updateUserInfo({ id: '1', phone: '0901234504' }));
  store.dispatch(setKYCInfo({ full_name: 'LÊ THỊ THU HÀ' }));
  store.dispatch(updateLatestFSOffer({ id: 'offer' }));
  store.dispatch(updateGSreminder({ campaignPid: 'campaign', userId: '1' }));
  store.dispatch(updateMotorInsuranceInformation({ licensePlates: '59A1-12345' }));
  store.dispatch(setRodizoAccount({ custody_code: '088C000001' }));
  store.dispatch(setUnreadCount({ unreadCount: 3 }));
  store.dispatch(forgetCustomer());

  expect(store.getState()).toEqual({
    ...fresh,
    appSetting,
    user: null,
    auth: waiting.auth,
    ts: waiting.ts,
    gsReminder: { gsReminder: ['1 campaign'] },
  });
});
