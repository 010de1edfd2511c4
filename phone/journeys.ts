// What customers do on a phone, the same on both systems.
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createBackend, seededCustomers } from '../backend/index.ts';
import { cardOf, codeOf } from '../backend/kyc/card.ts';
import { takePhoto } from '../backend/kyc/photo.ts';
import { saveElsewhere } from '../e2e/books.ts';
import { openSession, type Customer } from '../e2e/session.ts';
import type { Answer, Question } from '../src/platform/faces/Page.tsx';
import { pressed } from './expo-modules.ts';
import { CAPTURED, CHOSEN_DAY } from './native-modules.ts';
import { startPhone, type PhoneOptions, type RunningPhone } from './phone.ts';
import type { System } from './signatures.ts';

interface Journey {
  phone: RunningPhone;
  backend: ReturnType<typeof createBackend>;
}

/** The app on a phone that has just got it, or on that of a customer who has used it before. */
const journey = (
  system: System,
  name: string,
  steps: (journey: Journey) => Promise<void>,
  {
    customer,
    ...options
  }: { customer?: Customer } & Pick<PhoneOptions, 'link' | 'notification' | 'isCloudOn'> = {},
) =>
  void test(`${system}: ${name}`, async () => {
    const backend = createBackend({ controls: true });
    const { id = '', secrets = [] } = customer ? openSession(backend, customer) : {};
    const seen = { seenNewFeatureIntroBanner: true, isSeenSAOnboarding: true };
    const kept = { appSetting: JSON.stringify(seen) };
    const storage = new Map(
      customer && Object.entries({ '@user_id': id, 'persist:root': JSON.stringify(kept) }),
    );
    const phone = startPhone({ system, backend, storage, secrets: new Map(secrets), ...options });
    try {
      if (customer) await unlock(phone, seededCustomers[customer].pin ?? '');
      await steps({ phone, backend });
    } finally {
      phone.close();
    }
  });

const pressKeys = async ({ press }: RunningPhone, keys: Iterable<string>) => {
  for (const key of keys) await press(key);
};

const unlock = async (phone: RunningPhone, pin: string) => {
  await phone.see('Nhập mã PIN');
  await pressKeys(phone, pin);
  await phone.gone('Nhập mã PIN');
};

/** Opens one page after another from the home, until something that only stands there is seen. */
const visit = async ({ phone }: Journey, pages: [tile: string, sight: string][]) => {
  for (const [tile, sight] of pages) {
    await phone.press(tile);
    await phone.see(sight);
    phone.goBack();
    await phone.gone(sight);
  }
};

interface FacePage {
  question?: Question;
  onAnswer: (answer: Answer) => void;
}

/** What looks for faces runs in a web view, and so not here: it gets ready, then finds the card's owner. */
const findFace = async (phone: RunningPhone) => {
  for (let last: Question = { id: 0 }; !last.picture;) {
    const { id } = last;
    const page = await phone.pageWith<FacePage>(({ question }) => !!question && question.id > id);
    last = page.question!;
    page.onAnswer({ id: last.id, faces: [{ x: 0.3, y: 0.3, width: 0.3, turn: 0, marks: [1] }] });
  }
};

const PHONE = '912000999';
const PIN = '246813';

const signUp = async ({ phone, backend }: Journey) => {
  const { see, press, touch, fill } = phone;
  await phone.tell('welcome_screen.carousel.swiper', 'onIndexChanged', 2);
  await press('Đăng ký');
  await fill('phone_input', PHONE);
  await touch('select-watch-list-item');
  await press('Nhận mã xác thực');
  await see('Nhập mã xác thực');
  const code = await phone.until(
    'the code',
    () => backend.control.identity.sentCode({ to: PHONE }) ?? undefined,
  );
  await fill('otp', code);
  await press('Xác nhận');
  await fill('last_name_input', 'Nguyễn Hoàng');
  await fill('first_name_input', 'Yến');
  await press('Tiếp tục');
  for (const title of ['Tạo mã PIN', 'Nhập lại mã PIN để xác nhận.', 'Nhập mã PIN']) {
    await see(title);
    await pressKeys(phone, PIN);
  }
  await see('Bạn được ai giới thiệu?');
  await press('Bỏ qua');
};

export const journeys = (system: System) => {
  journey(system, 'signs up and saves for the first time, with the QR code in the album', async (one) => {
    const { phone } = one;
    const { see, press } = phone;
    await signUp(one);
    await press('Bắt đầu');
    await see('Bạn muốn bắt đầu với sản phẩm nào?');
    await press('Tích luỹ');
    await press('Nạp và rút bất cứ lúc nào');
    await phone.touch('input_wrapper.box');
    await phone.part('keyboard_layout.box');
    await pressKeys(phone, '2350000');
    await press('Tiếp tục');
    await see('Xác nhận khoản tích luỹ');
    await press('Tiếp tục');
    await see('Bạn muốn chuyển khoản thế nào?');
    await press('Quét mã QR');
    await see('1. Chuyển khoản bằng mã QR');
    await press('Tiếp tục');
    await see('2. Lưu mã QR về điện thoại');
    const code = await phone.part('transfer_qr_code');
    await press('Lưu mã QR');
    const { values: pictured } = await phone.called('RNViewShot.captureRef');
    assert.equal(pictured[0], code.tag);
    const [save, ...wanted] =
      system === 'ios'
        ? ['saveToLibraryAsync', CAPTURED]
        : ['createAlbumAsync', 'Mavelo', undefined, false, CAPTURED];
    const { values: saved } = await phone.called(`ExpoMediaLibrary.${save}`);
    assert.deepEqual(saved, wanted);
    await see('3. Mở ứng dụng ngân hàng và chuyển khoản');
  });

  journey(
    system,
    'every product opens for who has saved',
    async (one) => {
      const { phone } = one;
      await visit(one, [
        ['Tích luỹ', 'Tổng tích luỹ'],
        ['Quỹ', 'Quỹ nổi bật'],
        ['Bảo hiểm', 'Chọn gói bảo hiểm'],
        ['Quà tặng', 'Tặng quà ngay'],
        ['Thưởng', 'Số dư tiền thưởng'],
        ['Kafi', 'Tích luỹ tại Kafi'],
      ]);
      await phone.press('Tài sản');
      await phone.see('Khám phá thêm sản phẩm');
      await phone.press('Mời bạn bè');
      await phone.see('Mã giới thiệu');
    },
    { customer: 'invested' },
  );

  journey(
    system,
    'who holds stocks reads the page of one',
    async ({ phone }) => {
      await phone.press('Cổ phiếu');
      await phone.see('Cổ phiếu của bạn');
      await phone.press('FPT');
      await phone.see('Tập đoàn FPT');
      await phone.see('Cổ phiếu bạn đang có');
    },
    { customer: 'investor' },
  );

  journey(
    system,
    'a link opens the identity check, whose card is photographed',
    async ({ phone, backend: { store } }) => {
      const { press, see, touch } = phone;
      const card = cardOf(store, store.customers.get(seededCustomers.new.id)!);
      await see('Chuẩn bị căn cước gắn chip của bạn');
      await press('Tiếp tục');
      for (const side of ['front', 'back'] as const) {
        phone.show(takePhoto(codeOf(card, side), side === 'front'));
        await touch(`capture-${side}-cccd.touch_area`);
        await touch('capture.touch_area');
        await phone.part(`capture-${side}-cccd.image`);
      }
      await press('Tiếp tục');
      await findFace(phone);
      await see('Số giấy tờ');
    },
    { customer: 'new', link: 'tamberlow://kyc' },
  );

  journey(
    system,
    'locks in the background, opens what a push names, and lets the customer go',
    async (one) => {
      const { phone } = one;
      const { press, see, touch } = phone;
      phone.emit('appStateDidChange', { app_state: 'background' });
      phone.letPass(6);
      phone.emit('appStateDidChange', { app_state: 'active' });
      await unlock(phone, seededCustomers.invested.pin);

      const push = { request: { identifier: '1', content: {}, trigger: { type: 'push' } } };
      phone.emitFrom('ExpoNotificationsHandlerModule', 'onHandleNotification', {
        id: '1',
        notification: push,
      });
      const shown = await phone.called('ExpoNotificationsHandlerModule.handleNotificationAsync');
      assert.partialDeepStrictEqual(shown.values[1], { shouldShowBanner: false, shouldPlaySound: false });

      saveElsewhere(one, 'invested', 2_000_000);
      const { values } = await phone.called('ExpoNotificationScheduler.scheduleNotificationAsync');
      const [identifier, content] = values;
      const response = pressed(content, identifier);
      phone.emitFrom('ExpoNotificationsEmitter', 'onDidReceiveNotificationResponse', response);
      await see('Chi tiết giao dịch');
      phone.goBack();

      await touch('header_avatar.touch_area');
      await press('Đăng xuất');
      await see('Đăng xuất tài khoản');
      await press('Đăng xuất');
      await phone.part('welcome_screen.screen_container.safe_area_view');
    },
    { customer: 'invested' },
  );

  journey(
    system,
    'the keyboard makes room for a sheet, and for the lock',
    async ({ phone }) => {
      await phone.touch('header_avatar.touch_area');
      await phone.press('Góp ý');
      await phone.fill('your_feedback', 'Rất tốt');
      await phone.press('Chọn mức độ hài lòng');
      await phone.see('Rất hài lòng');
      await phone.withoutKeyboard();
      const title = 'Chọn mức độ hài lòng';
      if (system === 'android')
        await phone.until(`"${title}", said,`, () => phone.calls.find(({ values }) => values[0] === title));
      await phone.press('Rất hài lòng');
      await phone.fill('your_feedback', 'Rất tốt!');
      phone.emit('appStateDidChange', { app_state: 'background' });
      phone.letPass(6);
      phone.emit('appStateDidChange', { app_state: 'active' });
      await phone.see('Nhập mã PIN');
      await phone.withoutKeyboard();
    },
    { customer: 'invested' },
  );

  journey(
    system,
    'a day is chosen in the way of the phone',
    async ({ phone }) => {
      await phone.press('Bảo hiểm ô tô bắt buộc');
      await phone.touch('insurance-start-date');
      if (system === 'ios') {
        const event = { nativeEvent: { timestamp: CHOSEN_DAY } };
        await phone.tell('date_picker.wheels', 'onChange', event);
        await phone.press('Xác nhận');
      }
      await phone.see('17/05/2030');
    },
    { customer: 'invested', link: 'tamberlow://insurance' },
  );

  journey(
    system,
    'a notification that starts the app opens what it names',
    async ({ phone }) => void (await phone.see('Chờ thanh toán')),
    { customer: 'invested', notification: { deeplink: 'tamberlow://pending-payment' } },
  );

  journey(
    system,
    'with the services of the cloud, a tapped push opens what it names',
    async ({ phone }) => {
      const data = { deeplink: 'tamberlow://pending-payment' };
      phone.emit('rnfb_messaging_notification_opened', { messageId: '1', data });
      await phone.see('Chờ thanh toán');
    },
    { customer: 'invested', isCloudOn: true },
  );
};
