import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { fetchInsuranceData, getInsurancePolicyExtractInsurer } from '@/core/insurance';
import { client } from '@/core/graphql';
import { goBack } from '@/core/navigation';
import { visitAgain } from '@/core/reading';
import { GET_BASIC_USER_INFO } from '@/core/session';
import { forgetCustomer, store, updateUserInfo } from '@/core/state';
import {
  updateInsuranceVehiclePolicyPlans,
  updateMotorInsuranceInformation,
} from '@/core/state/slices/insurance';
import { changeLanguage } from '@/core/texts';
import { toastConfig } from '@/libs/ui';
import { changeAnswers, connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { seededCustomers } from '../../../backend/index';
import type { Answers } from '../../../backend/insurance/plans';
import { issuePolicy } from '../../../backend/insurance/policies';
import { insuranceRoutes } from './routes';
import './screens/ISAutoInputScreen';
import './screens/ISHome';
import './screens/ISMotorConfirmationScreen';
import './screens/ISMotorInputScreen';
import './screens/ISPaymentResultScreen';
import './screens/ISPaymentTransferScreen';
import './screens/ISUserPolicyDetail';

const PLATE = '29A1-123.45';
const { id: customerId } = seededCustomers.invested;
let backend: ReturnType<typeof connectBackend>;

beforeEach(async () => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  await signInAs('invested');
  const { data } = await client.query({ query: GET_BASIC_USER_INFO });
  store.dispatch(updateUserInfo(data?.me));
  await fetchInsuranceData();
});

const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
const type = async (placeholder: string, text: string) => {
  const field = await screen.findByPlaceholderText(placeholder);
  await fireEvent.changeText(field, text);
  await fireEvent(field, 'blur');
};
const open = (name: string, params: object) =>
  openApp({
    routes: insuranceRoutes,
    open: [['HomeTabBar'], [name, params]],
    above: <Toast config={toastConfig} />,
  });
const form = () => store.getState().insurance.motorInsuranceInformation;
const offerOf = (planId: string) =>
  getInsurancePolicyExtractInsurer(store.getState().insurance.insuranceVehiclePolicyPlanMap).find(
    ({ id }) => id === planId,
  );

const car: Answers = {
  VEHCILE_INSURANCE_DRIVER_NAME: 'Phạm Gia Huy',
  COMMON_ADDRESS: 'Hà Nội',
  VEHICLE_INSURANCE_VEHICLE_BRAND: 'Kia',
  VEHICLE_INSURANCE_AUTO_USAGE_PURPOSE: 'business',
  VEHICLE_INSURANCE_AUTO_TYPE: 'business-taxi',
  VEHICLE_INSURANCE_AUTO_SLOT: 'business-taxi-7',
  VEHICLE_INSURANCE_VIN_NUMBER: 'RLH1',
  VEHICLE_INSURANCE_REGISTRATION_PLATE: '30H-123.45',
};

/** The customer has insured a taxi. */
const ownTaxi = () => {
  const { store: books, control } = backend;
  const policy = issuePolicy(books, books.customers.get(customerId)!, {
    planId: 'plan-car',
    insurerId: 'insurer-pvi',
    email: 'huy@tamberlow.example',
    years: 1,
    start: new Date(books.clock.now() + 24 * 60 * 60 * 1000).toISOString(),
    isRenewal: false,
    paymentMethod: 'FLEXIBLE_SAVINGS',
    answers: car,
  });
  control.clock.advance({ seconds: 5 });
  return policy;
};

test('“no plate” leaves nothing of a plate, and an electric motorbike needs a well-formed one', async () => {
  await open('ISMotorInputScreen', { insurancePlan: offerOf('plan-motorbike') });
  await type(PLATE, '29A1');
  expect(screen.queryByText('Thông tin chưa đúng định dạng')).toBeNull();
  await press('Xe máy điện');
  expect(await screen.findByText('Thông tin chưa đúng định dạng')).toBeTruthy();
  expect(form()).toMatchObject({ licensePlates: '29A1', vehicleType: { id: 'motor-electric' } });
  await press('Chưa có biển số');
  expect(form()).toMatchObject({ licensePlates: '', isUseLicensePlates: false });
  await press('Có biển số');
  expect((await screen.findByPlaceholderText(PLATE)).props.value).toBe('');
});

test('an old form keeps the customer’s choice, but does not begin in the past', async () => {
  const [vehicleType, effectiveDate] = [{ id: 'motor-three-wheels' }, '2020-01-01T00:00:00.000Z'];
  store.dispatch(updateMotorInsuranceInformation({ vehicleType, effectiveDate }));
  await open('ISMotorInputScreen', { insurancePlan: offerOf('plan-motorbike') });
  await waitFor(() => expect(form().vehicleType).toMatchObject({ ...vehicleType, name: 'Mô tô ba bánh' }));
  expect(form().effectiveDate).toBeUndefined();
  expect(await screen.findByText('319,000 đ')).toBeTruthy();
});

test('a chosen start that passes while the form stays open gives way to the usual one', async () => {
  await open('ISMotorInputScreen', { insurancePlan: offerOf('plan-motorbike') });
  await screen.findByText('66,000 đ');
  await act(async () => {
    store.dispatch(updateMotorInsuranceInformation({ effectiveDate: '2020-01-01T00:00:00.000Z' }));
    visitAgain();
  });
  await waitFor(() => expect(form().effectiveDate).toBeUndefined());
});

test('the start of a renewal that an older version of the app has kept is none for another vehicle', async () => {
  store.dispatch(updateMotorInsuranceInformation({ effectiveDate: '2099-01-01T00:00:00.000Z' }));
  await open('ISMotorInputScreen', { insurancePlan: offerOf('plan-motorbike') });
  await waitFor(() => expect(form().effectiveDate).toBeUndefined());
});

test('a chosen start stays in a form that is opened again; that of a renewal which was given up goes', async () => {
  const openPurchase = () => open('ISAutoInputScreen', { insurancePlan: offerOf('plan-car') });
  const start = () => store.getState().insurance.autoInsuranceInformation.effectiveDate;
  await openPurchase();
  await fireEvent.press(await screen.findByTestId('insurance-start-date'));
  await fireEvent.press(screen.getByTestId('date_picker.year_2099.touch_area'));
  await press('Xác nhận');
  const chosen = start();
  expect(chosen).toMatch(/^2099/);
  await openPurchase();
  await screen.findByTestId('insurance-start-date');
  expect(start()).toBe(chosen);

  await open('ISUserPolicyDetail', { policyId: ownTaxi().id });
  await press('Gia hạn');
  await waitFor(() => expect(start()).not.toBe(chosen));
  expect(start()).toBeTruthy();
  await openPurchase();
  await waitFor(() => expect(start()).toBeUndefined());
});

test('what was typed last is kept on the way back; a form that was only looked at keeps no e-mail address', async () => {
  const openPurchase = () => open('ISMotorInputScreen', { insurancePlan: offerOf('plan-motorbike') });
  await openPurchase();
  await screen.findByPlaceholderText(PLATE);
  await act(async () => goBack());
  store.dispatch(updateUserInfo({ email: 'moi@tamberlow.example' }));
  await openPurchase();
  expect(await screen.findByDisplayValue('moi@tamberlow.example')).toBeTruthy();
  await fireEvent.changeText(screen.getByPlaceholderText(PLATE), '29A1');
  await act(async () => goBack());
  expect(form().licensePlates).toBe('29A1');
});

test('a premium that could not be read says so, and is read again', async () => {
  backend.control.faults.add({ kind: 'failing', operation: 'insurance_calculate_premium' });
  await open('ISMotorInputScreen', { insurancePlan: offerOf('plan-motorbike') });
  expect(await screen.findByText('Chưa tải được phí bảo hiểm')).toBeTruthy();
  backend.control.faults.clear();
  await press('Thử lại');
  expect(await screen.findByText('66,000 đ')).toBeTruthy();
});

test('who chooses another type while the premium is on its way sees the new one before buying', async () => {
  store.dispatch(
    updateMotorInsuranceInformation({
      vehicleOwnerName: 'Lê Thu Hà',
      permanentAddress: 'Hà Nội',
      chassisNumber: 'RLH1',
      licensePlates: PLATE,
      email: 'ha@tamberlow.example',
    }),
  );
  const premium = backend.holdAnswer({ operation: 'insurance_calculate_premium' });
  await open('ISMotorInputScreen', { insurancePlan: offerOf('plan-motorbike') });
  await premium.arrived;
  await press('Tiếp tục');
  await press('Mô tô ba bánh');
  await act(async () => premium.answer());
  await settled(backend);
  expect(openScreens()).toEqual(['HomeTabBar', 'ISMotorInputScreen']);
  await press('Tiếp tục');
  await waitFor(() => expect(openScreens()).toContain('ISMotorConfirmationScreen'));
  expect(screen.getAllByText('319,000 đ').length).toBeGreaterThan(0);
});

test('a renewal that is pressed at once waits for what it needs, and finds every choice again', async () => {
  const { id } = ownTaxi();
  await open('ISUserPolicyDetail', { policyId: id });
  await press('Gia hạn');
  expect(await screen.findByText('7 chỗ')).toBeTruthy();
  expect(await screen.findByText('2,019,600 đ')).toBeTruthy();
  expect(store.getState().insurance.autoInsuranceInformation).toMatchObject({
    vehicleBrand: 'Kia',
    vehicleUsagePurpose: { id: 'business' },
    vehicleType: { id: 'business-taxi' },
    vehicleSeat: { id: 'business-taxi-7' },
  });
});

test('a renewal that can’t be prepared says so and opens nothing', async () => {
  const { id } = ownTaxi();
  await open('ISUserPolicyDetail', { policyId: id });
  await screen.findByText('Gia hạn');
  backend.control.faults.add({ kind: 'failing', operation: 'insurance_policy_extra_info_metadata_list' });
  await press('Gia hạn');
  expect(await screen.findByText('Chưa mở được gia hạn. Hãy thử lại.')).toBeTruthy();
  expect(openScreens()).toEqual(['HomeTabBar', 'ISUserPolicyDetail']);
});

test('plans that could not be read are missed, and read for a renewal', async () => {
  const { id } = ownTaxi();
  // In this language nothing was read yet, and of the other one only the motorbikes' plans.
  await changeLanguage('en');
  store.dispatch(updateInsuranceVehiclePolicyPlans([{ id: 'plan-car', insurers: [] }]));
  backend.control.faults.add({ kind: 'failing', operation: 'insurance_policy_plans' });
  await open('ISHome', {});
  expect((await screen.findAllByTestId('product_card')).length).toBeGreaterThan(0);
  expect(await screen.findByText('Couldn’t load the insurance plans')).toBeTruthy();

  await open('ISUserPolicyDetail', { policyId: id });
  await press('Renew');
  expect(await screen.findByText('The renewal could not be opened. Please try again.')).toBeTruthy();
  backend.control.faults.clear();
  await press('Renew');
  await waitFor(() => expect(openScreens()).toContain('ISAutoInputScreen'));
  await changeLanguage('vi');
});

test('a type of insurance without plans is not missed, also when its list is left out', async () => {
  backend.control.faults.add({ kind: 'failing', operation: 'insurance_policy_plans' });
  expect(await fetchInsuranceData()).toBe(false);
  backend.control.faults.clear();
  changeAnswers((text) => text.replace(/"insurance_policy_plans":\[.*\]/, '"insurance_policy_plans":null'));
  expect(await fetchInsuranceData()).toBe(true);
});

test('savings pay as soon as a clerk has verified the customer', async () => {
  store.dispatch(updateUserInfo({ kyc: { status: 'pending' } }));
  await open('ISMotorConfirmationScreen', {
    insurancePlan: offerOf('plan-motorbike'),
    paymentAmount: 66_000,
  });
  await press('Số dư tích luỹ linh hoạt');
  await press('Xác nhận');
  await waitFor(() => expect(backend.sent.at(-1)!.body).toContain('FLEXIBLE_SAVINGS'));
});

test('who leaves while the identity check is looked up buys nothing', async () => {
  store.dispatch(updateUserInfo({ kyc: { status: 'pending' } }));
  const plan = { insurancePlan: offerOf('plan-motorbike'), paymentAmount: 66_000 };
  await open('ISMotorConfirmationScreen', plan);
  await press('Số dư tích luỹ linh hoạt');
  const record = backend.holdAnswer({ operation: 'me' });
  await press('Xác nhận');
  await record.arrived;
  await act(goBack);
  await act(async () => record.answer());
  await settled(backend);
  expect(backend.sent.filter(({ body }) => body.includes('FLEXIBLE_SAVINGS'))).toEqual([]);
});

test('a policy that can’t be read is not shown as a new one', async () => {
  backend.control.faults.add({ kind: 'failing', operation: 'insurance_policy' });
  await open('ISUserPolicyDetail', { policyId: ownTaxi().id });
  expect(await screen.findByText('Thử lại')).toBeTruthy();
  expect(screen.queryByText('Mới')).toBeNull();
  backend.control.faults.clear();
  await press('Thử lại');
  expect(await screen.findByText('2,019,600 đ')).toBeTruthy();
});

test.each([
  ['SUCCESS', 'Thanh toán thành công'],
  ['PENDING', 'Đang xử lý thanh toán'],
  ['FAILED', 'Thanh toán không thành công'],
])('a payment that is %s reads so', async (status, title) => {
  await open('ISPaymentResultScreen', { transaction: { id: 'payment-is610001', amount: 66_000, status } });
  expect(await screen.findByText(title)).toBeTruthy();
});
