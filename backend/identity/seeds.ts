/*
 * Fills a store with a fixed set of customers, each in a state of its own, from a bare account to
 * one with identity papers, bank account and signed contract. seededCustomers holds what is needed
 * to sign in as them, and states adds the rest of the record under the same key. seedCustomers
 * joins the two, then sets password and PIN through the same functions that accounts and PINs use
 * elsewhere.
 */
import type { BankInfo, Customer, Kyc } from '../frame/customer.ts';
import type { Store } from '../frame/store.ts';
import { createCustomer, setPassword } from './accounts.ts';
import { blockPin, setPin } from './pins.ts';

/**
 * Shared by all the seeds, which repeat it in their own entry so that a caller needs nothing but
 * seededCustomers to sign in.
 */
const PASSWORD = 'Matkhau@2024';

/** Who can sign in from the start, by the state that they are in. */
export const seededCustomers = {
  new: {
    id: 'customer-new',
    name: 'Nguyễn Minh Anh',
    phone: '0901234501',
    email: 'minhanh@tamberlow.example',
    password: PASSWORD,
    pin: '135790',
  },
  withoutPin: {
    id: 'customer-without-pin',
    name: 'Vũ Hải Nam',
    phone: '0901234502',
    email: 'hainam@tamberlow.example',
    password: PASSWORD,
    pin: null,
  },
  withoutContract: {
    id: 'customer-without-contract',
    name: 'Trần Quốc Bảo',
    phone: '0901234503',
    email: 'quocbao@tamberlow.example',
    password: PASSWORD,
    pin: '135790',
  },
  verified: {
    id: 'customer-verified',
    name: 'Lê Thị Thu Hà',
    phone: '0901234504',
    email: 'thuha@tamberlow.example',
    password: PASSWORD,
    pin: '135790',
  },
  invested: {
    id: 'customer-invested',
    name: 'Phạm Gia Huy',
    phone: '0901234505',
    email: 'giahuy@tamberlow.example',
    password: PASSWORD,
    pin: '135790',
  },
  premium: {
    id: 'customer-premium',
    name: 'Đặng Ngọc Lan',
    phone: '0901234506',
    email: 'ngoclan@tamberlow.example',
    password: PASSWORD,
    pin: '135790',
  },
  premiumNew: {
    id: 'customer-premium-new',
    name: 'Phan Bảo Châu',
    phone: '0901234509',
    email: 'baochau@tamberlow.example',
    password: PASSWORD,
    pin: '135790',
  },
  blockedPin: {
    id: 'customer-blocked-pin',
    name: 'Hoàng Đức Long',
    phone: '0901234507',
    email: 'duclong@tamberlow.example',
    password: PASSWORD,
    pin: '135790',
  },
  fourDigitPin: {
    id: 'customer-four-digit-pin',
    name: 'Bùi Thanh Tâm',
    phone: '0901234508',
    email: 'thanhtam@tamberlow.example',
    password: PASSWORD,
    pin: '1357',
  },
  investor: {
    id: 'customer-investor',
    name: 'Ngô Tuấn Kiệt',
    phone: '0901234510',
    email: 'tuankiet@tamberlow.example',
    password: PASSWORD,
    pin: '135790',
  },
  firstShares: {
    id: 'customer-first-shares',
    name: 'Đỗ Mai Chi',
    phone: '0901234511',
    email: 'maichi@tamberlow.example',
    password: PASSWORD,
    pin: '135790',
  },
  /** Had a stock account that has ended. */
  formerInvestor: {
    id: 'customer-former-investor',
    name: 'Lý Quang Minh',
    phone: '0901234512',
    email: 'quangminh@tamberlow.example',
    password: PASSWORD,
    pin: '135790',
  },
  /** Holds shares of two properties. */
  shareholder: {
    id: 'customer-shareholder',
    name: 'Trịnh Khánh Vy',
    phone: '0901234525',
    email: 'khanhvy@tamberlow.example',
    password: PASSWORD,
    pin: '135790',
  },
} as const;

/**
 * Ties the other tables to the seeds: a key that seededCustomers lacks fails the type check.
 */
export type SeededName = keyof typeof seededCustomers;

/**
 * Upper case by Vietnamese rules. The name on the identity papers and the owner of the bank
 * account both go through here, so they are spelled alike.
 */
const capitals = (name: string) => name.toLocaleUpperCase('vi');

/**
 * The last word of the name becomes first_name and the words before it last_name. The gender
 * follows the fourth character of the number: 079192001204 has a 1 there, which is odd and gives
 * female, while 079090001205 has a 0 and gives male.
 */
export const approvedKyc = (name: string, number: string): Kyc => ({
  status: 'approved',
  first_name: name.split(' ').at(-1) ?? '',
  last_name: name.split(' ').slice(0, -1).join(' '),
  full_name: capitals(name),
  birthday: '1992-05-20T00:00:00.000Z',
  gender: Number(number[3]) % 2 ? 'female' : 'male',
  address: '25 Nguyễn Thị Minh Khai, Phường Bến Nghé, Quận 1, TP. Hồ Chí Minh',
  passport_issue_date: null,
  passport_issue_place: null,
  document_type: 'idcard',
  document_number: number,
  idcard_issue_date: '2021-08-16T00:00:00.000Z',
  idcard_issue_place: 'Cục Cảnh sát quản lý hành chính về trật tự xã hội',
  idcard_expire_date: '2032-05-20T00:00:00.000Z',
  idcard_type: 'cccd_chip_ms',
  cmnd: number,
  manual_review: null,
  idcard_front_page: null,
  idcard_back_page: null,
  type: null,
});

/**
 * Takes the customer's name as written and puts it in capitals itself.
 */
const bankAccount = (name: string, account_number: string): BankInfo => ({
  bank_name: 'Vietcombank',
  bank_city: 'Hồ Chí Minh',
  bank_branch: 'Chi nhánh TP. Hồ Chí Minh',
  account_number,
  account_owner: capitals(name),
  bank_support: true,
  verified: true,
});

/**
 * Kept apart from the papers, so that a customer can have approved papers and no contract, as
 * withoutContract does.
 */
const contract = { confirm_contract: true, contract_signed_at: '2024-03-12T02:30:00.000Z' };

/**
 * The account number is 00710 and the last eight digits of the document number: 079192001204 gives
 * 0071092001204. Different endings therefore keep the accounts of two customers apart.
 */
const verified = (name: SeededName, number: string) => ({
  kyc: approvedKyc(seededCustomers[name].name, number),
  bank_info: bankAccount(seededCustomers[name].name, `00710${number.slice(-8)}`),
  ...contract,
});

/**
 * A seed without an entry, such as new or withoutPin, gets just the basic record. withoutContract
 * has approved papers but neither bank account nor contract.
 */
const states: Partial<Record<SeededName, Partial<Customer>>> = {
  withoutContract: { kyc: approvedKyc(seededCustomers.withoutContract.name, '079095001203') },
  verified: verified('verified', '079192001204'),
  invested: verified('invested', '079090001205'),
  premium: verified('premium', '079188001206'),
  premiumNew: verified('premiumNew', '079185001209'),
  blockedPin: verified('blockedPin', '079093001207'),
  fourDigitPin: verified('fourDigitPin', '079196001208'),
  investor: verified('investor', '079089001210'),
  firstShares: verified('firstShares', '079197001211'),
  formerInvestor: verified('formerInvestor', '079087001212'),
  shareholder: verified('shareholder', '079191001225'),
};

/**
 * Object.entries gives the keys as plain strings, hence the cast to SeededName where the state is
 * looked up.
 */
export const seedCustomers = (store: Store) => {
  for (const [state, { id, name, phone, email, password, pin }] of Object.entries(seededCustomers)) {
    // The state is spread last, so a field in states would win over the same field here. For a
    // seed without a state, structuredClone returns undefined, and spreading that adds nothing.
    const customer = createCustomer(store, {
      id,
      phone,
      email,
      first_name: name.split(' ').at(-1),
      last_name: name.split(' ').slice(0, -1).join(' '),
      verified_phone: true,
      verified_email: true,
      created_at: '2024-03-01T01:00:00.000Z',
      // Each back end has its own: records change.
      ...structuredClone(states[state as SeededName]),
    });
    setPassword(store, customer, password);
    // A null PIN is skipped, which leaves withoutPin without one.
    if (pin) setPin(store, customer, pin);
    // Comes after setPin, so that the block falls on a PIN that is already there.
    if (state === 'blockedPin') blockPin(store, customer);
  }
};
