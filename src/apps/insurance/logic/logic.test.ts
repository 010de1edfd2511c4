import type { AutoInsuranceInformation } from '@/core/state/slices/insurance';
import { renewedCover } from './cover';
import {
  checkValidForm,
  isValidLicensePlate,
  isValidVehicleOwnerName,
  type Field,
  type Texts,
} from './fields';
import { extraInfoOf, formOf, type VehicleForm } from './kinds';
import { seatsFor } from './seats';

test.each([
  [isValidVehicleOwnerName, ['Nguyễn Văn An', 'Công ty TNHH An & Bình 36', 'H’Hen Niê'], true],
  [isValidVehicleOwnerName, ['CÔNG TY TNHH "MINH ANH"', 'Đầu tư – Xây dựng A + B', 'Lê\u00a0Thu Hà'], true],
  [isValidVehicleOwnerName, ['12345', 'A', 'An <script>', '@an'], false],
  [
    isValidLicensePlate,
    ['29A1-123.45', '59x1 12345', '30H-123.45', '29MĐ1-123.45', '29A1-1234', '59C1 – 1234'],
    true,
  ],
  [isValidLicensePlate, ['A1-123.45', '29A1', '29-12345', 'chưa có'], false],
])('%p of %j is %p', (check, texts, expected) => {
  for (const text of texts) expect([text, check(text)]).toEqual([text, expected]);
});

describe('a form goes on', () => {
  const texts: Texts = {
    owner_name: 'Lê Thu Hà',
    permanent_address: 'Hà Nội',
    vehicle_brand: '',
    chassis_number: 'RLH1',
    license_plates: '29A1',
    engine_number: '',
    email: 'ha@tamberlow.example',
  };
  const required: Field[] = ['owner_name', 'permanent_address', 'chassis_number', 'email'];
  const petrol = { isUseLicensePlates: true, needsWellFormedPlate: false };
  const electric = { ...petrol, needsWellFormedPlate: true };
  const withoutPlate = { ...electric, isUseLicensePlates: false };
  test.each<[Partial<Texts>, typeof petrol, boolean]>([
    [{}, petrol, true],
    [{}, electric, false],
    [{ license_plates: '29MĐ1-123.45' }, electric, true],
    [{ license_plates: '' }, petrol, false],
    [{}, withoutPlate, false],
    [{ engine_number: 'JF58' }, withoutPlate, true],
    [{ email: 'ha@' }, petrol, false],
    [{ owner_name: ' ' }, petrol, false],
  ])('%j %j: %p', (typed, vehicle, expected) => {
    expect(checkValidForm({ ...texts, ...typed }, required, vehicle)).toBe(expected);
  });
});

const local = (...parts: [number, number, number, number?, number?, number?]) =>
  new Date(...parts).toISOString();

test.each([
  ['23:59:59', local(2025, 4, 10, 23, 59, 59), local(2025, 4, 11), local(2026, 4, 10, 23, 59, 59)],
  ['noon', local(2025, 4, 10, 11, 59, 59), local(2025, 4, 11), local(2026, 4, 10, 23, 59, 59)],
  ['28 February', local(2028, 1, 28, 23, 59, 59), local(2028, 1, 29), local(2029, 1, 28, 23, 59, 59)],
])('a cover that ended at %s goes on with the next day', (_, expiredAt, effectiveDate, expiredDate) => {
  expect(renewedCover(expiredAt)).toEqual({ effectiveDate, expiredDate });
});

test('a cover whose end is not known can’t be renewed', () => {
  expect(() => renewedCover(null)).toThrow();
});

test('the third number of seats comes first; after a change, the first of each new type', () => {
  const seats = ['2', '4', '5', '7'].map((id) => ({ id }));
  const [two, , five, seven] = seats;
  const old = { id: 'of another type' };
  expect(seatsFor(seats, undefined, false)).toBe(five);
  expect(seatsFor(seats.slice(0, 2), undefined, false)).toBeUndefined();
  expect(seatsFor(seats, seven, false)).toBe(seven);
  expect(seatsFor(seats, seven, true)).toBe(seven);
  expect(seatsFor(seats, old, true)).toBe(two);
  expect(seatsFor(seats, old, false)).toBe(five);
});

test('a vehicle is known by its plate, else by its engine', () => {
  const form: VehicleForm = { ...formOf('auto'), licensePlates: '30H-123.45', engineNumber: 'JF58' };
  const codes = (changes: Partial<AutoInsuranceInformation>) =>
    extraInfoOf('auto', { ...form, ...changes }).map(({ code }) => code);
  expect(codes({}).at(-1)).toBe('VEHICLE_INSURANCE_REGISTRATION_PLATE');
  expect(codes({ licensePlates: '' }).at(-1)).toBe('VEHICLE_INSURANCE_ENGINE_NUMBER');
  expect(codes({})[0]).toBe('VEHCILE_INSURANCE_DRIVER_NAME');
});
