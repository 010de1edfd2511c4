// What a vehicle can be. Car types hang on what the car is used for, seats on its type; the last choice decides the
// premium that the law asks for, in dong a year.
import type { InsurancePolicyExtraInfoCode } from '../schema/generated/stock.d.ts';

export type Text = Record<'vi' | 'en', string>;
export type Code = `${InsurancePolicyExtraInfoCode}`;

export interface Choice {
  id: string;
  code: Code;
  parentId: string | null;
  name: Text;
  /** Of the last choice only. */
  premium?: number;
}

const PURPOSE = 'VEHICLE_INSURANCE_AUTO_USAGE_PURPOSE';
const TYPE = 'VEHICLE_INSURANCE_AUTO_TYPE';
const SEATS = 'VEHICLE_INSURANCE_AUTO_SLOT';
const MOTOR_TYPE = 'VEHICLE_INSURANCE_MOTOR_TYPE';

/** The app knows the electric motorbike by its name in either language. */
const motorbikes: Choice[] = [
  { id: 'motor-over-50', name: { vi: 'Trên 50cc', en: 'Over 50cc' }, premium: 66_000 },
  { id: 'motor-50', name: { vi: 'Từ 50cc trở xuống', en: 'Up to 50cc' }, premium: 60_500 },
  { id: 'motor-electric', name: { vi: 'Xe máy điện', en: 'Electric motorbike' }, premium: 60_500 },
  { id: 'motor-three-wheels', name: { vi: 'Mô tô ba bánh', en: 'Three-wheeler' }, premium: 319_000 },
].map((type) => ({ ...type, code: MOTOR_TYPE, parentId: null }));

/** A type of car with the premium by its seats. */
const carType = (purpose: string, id: string, name: Text, seats: Record<number, number>): Choice[] => {
  const typeId = `${purpose}-${id}`;
  return [
    { id: typeId, code: TYPE, parentId: purpose, name },
    ...Object.entries(seats).map(([count, premium]) => ({
      id: `${typeId}-${count}`,
      code: SEATS as Code,
      parentId: typeId,
      name: { vi: `${count} chỗ`, en: `${count} seats` },
      premium,
    })),
  ];
};

const PASSENGERS = { vi: 'Xe chở người', en: 'Passenger car' };
const PICKUP = { vi: 'Xe bán tải', en: 'Pickup' };
const LORRY = { vi: 'Xe tải dưới 3 tấn', en: 'Lorry under 3 tonnes' };

const cars: Choice[] = [
  { id: 'private', code: PURPOSE, parentId: null, name: { vi: 'Xe gia đình', en: 'Private use' } },
  { id: 'business', code: PURPOSE, parentId: null, name: { vi: 'Kinh doanh vận tải', en: 'For hire' } },
  ...carType('private', 'car', PASSENGERS, {
    2: 480_700,
    4: 480_700,
    5: 480_700,
    7: 873_400,
    9: 873_400,
    16: 1_397_000,
  }),
  ...carType('private', 'pickup', PICKUP, { 2: 480_700, 4: 480_700, 5: 480_700 }),
  ...carType('private', 'lorry', LORRY, { 2: 938_300, 3: 938_300 }),
  ...carType('business', 'car', PASSENGERS, {
    4: 831_600,
    5: 831_600,
    7: 1_188_000,
    9: 1_544_400,
    16: 3_359_400,
  }),
  ...carType('business', 'taxi', { vi: 'Taxi', en: 'Taxi' }, { 4: 1_413_720, 5: 1_413_720, 7: 2_019_600 }),
  ...carType('business', 'lorry', LORRY, { 2: 938_300, 3: 938_300 }),
];

export const CHOICES = [...motorbikes, ...cars];

export const findChoice = (id: string | null | undefined) => CHOICES.find((choice) => choice.id === id);

/** Makes of cars and motorbikes, for lists to choose from. */
export const BRANDS = {
  AUTO_BRAND: ['Toyota', 'Hyundai', 'Kia', 'Mazda', 'Ford', 'Honda', 'VinFast', 'Mitsubishi'],
  MOTOR_BRAND: ['Honda', 'Yamaha', 'Piaggio', 'SYM', 'Suzuki', 'VinFast'],
};
