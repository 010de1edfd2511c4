import assert from 'node:assert/strict';
import { seededCustomers } from '../backend/index.ts';
import { holdings, saveElsewhere } from './books.ts';
import {
  comeHome,
  comeToSavings,
  goBack,
  photographCard,
  press,
  proveIdentity,
  see,
  seeHome,
  signContract,
  skipFirstSteps,
  takeSelfie,
  unlock,
} from './hand.ts';
import { journey, type Journey } from './journey.ts';
import { filmCustomer, people } from './people.ts';

const { id, phone: number } = seededCustomers.new;
const AMOUNT = 3_000_000;

/** Money that waits for the contract leads to the identity check. */
const openCheck = async (journey: Journey) => {
  const { page } = journey;
  await skipFirstSteps(page);
  saveElsewhere(journey, 'new', AMOUNT);
  const loaded: string[] = [];
  page.on('request', (request) => loaded.push(request.url()));
  await comeHome(journey, 'new');
  await see(page, 'Thực hiện ngay');
  assert.deepEqual(
    loaded.filter((address) => /face-api|\.bin$/.test(address)),
    [],
    'what finds faces loads with the check',
  );
  await press(page, 'Thực hiện ngay');
  await see(page, 'Chuẩn bị căn cước gắn chip của bạn');
  assert.equal(holdings(journey, id).savings, 0);
};

journey('card, selfie, contract: the money that waited is active', async (phone) => {
  const { page } = phone;
  await openCheck(phone);
  await proveIdentity(page);
  await signContract(phone, number);
  assert.equal(holdings(phone, id).savings, AMOUNT);
});

journey('a face that is not recognised twice: a person approves it', async (phone) => {
  const { page, backend } = phone;
  backend.control.kyc.pretend({ customerId: id, isAlike: false });
  await openCheck(phone);
  await photographCard(page);
  await press(page, 'Tiếp tục');
  await see(page, 'Chụp chân dung của bạn');
  await press(page, 'Tiếp tục');
  await takeSelfie(page);
  await see(page, 'Xác minh chưa thành công');
  await press(page, 'Chụp lại chân dung');
  await takeSelfie(page);
  await see(page, 'Đang chờ xét duyệt');
  backend.control.kyc.review({ customerId: id, isApproved: true });
  await press(page, 'Quay lại');
  await press(page, 'Thực hiện ngay');
  await signContract(phone, number);
  assert.equal(holdings(phone, id).savings, AMOUNT);
});

journey('nobody, several people, somebody else: only the owner of the card is taken', async (phone) => {
  const { page, backend } = phone;
  await openCheck(phone);
  await photographCard(page);
  await press(page, 'Tiếp tục');
  for (const [person, message] of [
    [people.nobody, 'Chưa thấy khuôn mặt trong khung hình.'],
    [people.severalPeople, 'Có nhiều khuôn mặt trong khung hình.'],
    [people.somebodyElse, 'Khuôn mặt chưa khớp với ảnh trên giấy tờ.'],
  ] as const) {
    backend.control.kyc.film({ customerId: id, pictures: [person()] });
    await see(page, 'Chụp chân dung của bạn');
    await press(page, 'Tiếp tục');
    await takeSelfie(page);
    await see(page, message);
    await goBack(page);
  }
  backend.control.kyc.film({ customerId: id });
  await press(page, 'Tiếp tục');
  await takeSelfie(page);
  await see(page, 'Xác minh thành công');
});

journey(
  'a new selfie with the camera of the phone',
  async ({ page, backend, comeBackAs }) => {
    const { id, pin } = seededCustomers.invested;
    backend.control.kyc.demand({ customerId: id, reason: 'selfie_rejected' });
    await skipFirstSteps(page);
    await comeBackAs('invested');
    await unlock(page, pin);
    await press(page, 'Cập nhật');
    await see(page, 'Chụp chân dung của bạn');
    await press(page, 'Tiếp tục');
    await takeSelfie(page);
    await see(page, 'Xác minh thành công');
  },
  { film: filmCustomer() },
);

journey('who proves their identity again to take money out is led home', async (phone) => {
  const { page, backend } = phone;
  backend.control.kyc.demand({ customerId: seededCustomers.invested.id, reason: 'idcard_expired' });
  await comeToSavings(phone, 'flexible');
  await press(page, 'Rút tiền');
  await press(page, 'Cập nhật ngay');
  await proveIdentity(page);
  await seeHome(page);
});
