/*
 * Runs the identity check from outside, through GraphQL mutations and the reading service's HTTP
 * routes, and then compares the answers with what the store holds. Nearly all tests start from a
 * new backend; the ones that vary cards build on a helper that pretends the face comparison, while
 * others send real JPEG pictures through it. A check has a fixed order: get a transaction code,
 * have the card read, have the face compared, then send the signed report. Waiting is done by
 * moving the backend's clock, which lets due reviews happen.
 */
import { createHmac } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { decode, encode } from 'jpeg-js';
import { createBackend, seededCustomers, type Store } from '..';
import { createCustomer } from '../identity/accounts';
import { formerAccounts } from '../identity/former';
import { noticesOf } from '../notifications/notify';
import { deactivate } from '../profile/accounts';
import { ask, signInAs } from '../testing';
import { keepPicture } from '../uploads/index';
import { cardOf } from './card';
import { takePhoto } from './photo';
import { checkOf, type Card } from './records';

/**
 * The backend has to check with the same key: if only one side changes, even honest reports fail
 * as badly signed.
 */
const KEY = 'DevelopmentOnlySigningKey0000000';
const { id } = seededCustomers.new;

/**
 * The user id goes into the signed text but not into the result, so the receiver has to put in the
 * caller's own id. For that both sides must write the same JSON, byte for byte: with userId and
 * source swapped, the digest would differ.
 */
const sign = (ts = Date.now(), userId: string = id) => {
  const payload = `${ts}.${JSON.stringify({ userId, source: 'mavelo-app' })}`;
  return `ts=${ts},msg=${createHmac('sha256', KEY).update(payload).digest('hex')}`;
};

/** What is put before a person. */
const complete = (store: Store, customerId: string = id) => {
  // One kept picture of a single byte serves all four fields. It has to be stored first, because
  // the mutation refuses paths that lead to no sent picture.
  const path = keepPicture(store, customerId, 'a.jpg', new Uint8Array(1));
  const pictures = ['selfie', 'selfie_left', 'selfie_right', 'idcard_front_page'];
  // The braces are left to the caller, so a test can also spoil single parts of the text. The
  // typed name differs on purpose from the one on the card, which later shows whose spelling won.
  return `last_name: "Nguyễn", first_name: "An", ${pictures.map((name) => `${name}: "${path}"`).join(', ')}`;
};

const open = async () => {
  const backend = createBackend();
  const { data } = await signInAs(backend, 'new');
  const token = data.signin_v2.access_token;
  // The app reports the month first and the card prints the day first: 09/14/1995 here and
  // 14/09/1995 there are the same day.
  const submit = async (signature: string, number = '079195000001', birthday = '09/14/1995') => {
    const person = `document_number: "${number}", full_name: "NGUYỄN MINH ANH", birthday: "${birthday}"`;
    const input = `{ signature: "${signature}", result: "success", ${person} }`;
    const { error } = await ask(backend, `mutation { submit_kyc_result(input: ${input}) { status } }`, {
      token,
    });
    // Undefined means that the report was accepted; otherwise the message names the refusal.
    return error?.message;
  };
  // Any body makes it a POST, even an empty object, since that is truthy too. Without one it is a
  // GET.
  const read = async (name: string, body?: object, headers = {}) => {
    const answer = await backend.fetch(`http://localhost/proxy/fpt/api/public/${name}`, {
      method: body ? 'POST' : 'GET',
      headers: {
        authorization: `Bearer ${token}`,
        token: '00000000-0000-4000-8000-000000000000',
        ...headers,
      },
      body: body && JSON.stringify(body),
    });
    return (await answer.json()) as { status: number; data: string; message?: string };
  };
  return { ...backend, token, submit, read };
};

test('only a fresh report that the app signed for this customer counts, and only once', async () => {
  const { submit } = await open();
  const refused = 'invalid_request_signature';
  expect(await submit('ts=1,msg=0')).toBe(refused);
  // 3,600,000 milliseconds are one hour, which is too old although the digest itself is right.
  expect(await submit(sign(Date.now() - 3_600_000))).toBe(refused);
  expect(await submit(sign(Date.now(), 'customer-invested'))).toBe(refused);
  const signature = sign();
  // No card was read here, so the report still fails, but for another reason than its signature.
  // That is enough to use the signature up, as the next line shows.
  expect(await submit(signature)).not.toBe(refused);
  expect(await submit(signature)).toBe(refused);
});

test('the reading service remembers the latest ten beginnings of a check', async () => {
  const { read } = await open();
  const codes: string[] = [];
  // The codes are fetched one after another so that their order is known. The eleventh pushes out
  // codes[0], and codes[1] is then the oldest of the ten that remain.
  for (let number = 0; number < 11; number += 1) codes.push((await read('ma-giao-dich')).data);
  const statusOf = async (code_transaction?: string) =>
    (await read('giay-to-xac-thuc', undefined, { code_transaction })).status;
  expect([await statusOf(codes[0]), await statusOf(codes[1])]).toEqual([400, 200]);
});

const REFUSED = 'invalid_kyc_support';

const holdCard = async () => {
  const { submit, read, store, control, token, fetch } = await open();
  control.kyc.pretend({ customerId: id, isAlike: true });
  const { data: code_transaction } = await read('ma-giao-dich');
  const frame = { anh: '/9j/', thoiGian: '0.0' };
  // A signature counts only once, and two checks may fall into the same millisecond. The growing
  // offset gives each report a time of its own.
  let made = 0;
  /** Has the card read and the selfie compared with it; the app then reports the card as it likes. */
  const prove = async (card: Partial<Card>, birthday?: string) => {
    const { soCmt = '079195000001' } = card;
    control.kyc.holdCard({ customerId: id, soCmt, ...card });
    // Reading comes first because the face is compared with the card that was read under this
    // transaction code, and the report counts only after both.
    await read('doc-noi-dung-ocr', {}, { code_transaction });
    await read('xac-thuc-faceid', { soCmt, anhVideo: [frame, frame, frame] }, { code_transaction });
    return submit(sign(Date.now() + (made += 1)), soCmt, birthday);
  };
  return { submit, read, prove, store, control, token, fetch };
};

test('nobody is verified by a claim, and no card proves two customers', async () => {
  const { submit, read, prove, store } = await holdCard();
  expect(await submit(sign())).toBe(REFUSED);
  // Without a transaction code there is no card to compare a face with, so the service answers
  // 400.
  expect((await read('xac-thuc-faceid', { soCmt: '079195000001' })).status).toBe(400);
  expect(store.customers.get(id)?.kyc).toBeNull();
  // This number already belongs to a seeded customer. The card is read and the face matches, so
  // only the double use can be what refuses it.
  const taken = store.customers.get(seededCustomers.invested.id)!.kyc!.document_number!;
  expect(await prove({ soCmt: taken })).toBe(REFUSED);
  expect(await prove({})).toBeUndefined();
  expect(store.customers.get(id)?.kyc).toMatchObject({
    status: 'approved',
    document_number: '079195000001',
    idcard_type: 'cccd_chip_ms',
  });
});

const REPORTED = '09/14/1995';

// Each row spoils one thing about an otherwise good card. In the first row the reported birthday
// follows the card to 2015, so that the age refuses it and not a mismatch between the two.
test.each<[string, Partial<Card>, string]>([
  ['whose owner is under age', { namSinh: '14/09/2015' }, '09/14/2015'],
  ['that has expired', { ngayHetHan: '14/09/2020' }, REPORTED],
  ['without a chip', { loaiCmt: 'cmnd' }, REPORTED],
  ['with another date of birth than the app reports', { namSinh: '14/09/1996' }, REPORTED],
  ['with another name than the app reports', { hoVaTen: 'NGUYỄN MINH' }, REPORTED],
])('a card %s proves nobody, whatever the app says', async (_, card, birthday) => {
  const { prove, store } = await holdCard();
  expect(await prove(card, birthday)).toBe(REFUSED);
  expect(store.customers.get(id)?.kyc).toBeNull();
});

test('who is verified becomes nobody else by another card', async () => {
  const { prove, store } = await holdCard();
  await prove({});
  // Thousands share a name.
  expect(await prove({ soCmt: '079195000002', namSinh: '15/09/1995' }, '09/15/1995')).toBe(REFUSED);
  // A new number with the same name and date of birth is the same person with another card, and
  // passes.
  expect(await prove({ soCmt: '079195000002' })).toBeUndefined();
  // Now the stored name differs while the date of birth still agrees, so both have to match.
  store.customers.get(id)!.kyc!.full_name = 'TRẦN VĂN BÌNH';
  expect(await prove({ soCmt: '079195000003' })).toBe(REFUSED);
});

test('who comes back is known by every card that they were verified with', async () => {
  const { prove, store } = await holdCard();
  const customer = store.customers.get(id)!;
  await prove({});
  // The record is picked up before the second check replaces it; the loop below needs one for each
  // card.
  const cards = [customer.kyc];
  await prove({ soCmt: '079195000002' });
  cards.push(customer.kyc);
  expect(formerAccounts(store, id)).toEqual([]);
  deactivate(store, customer);
  const next = createCustomer(store, { phone: '0912000666', verified_phone: true });
  for (const kyc of cards) {
    // The record is put in directly, without a check, so that only the card can link the new
    // account to the closed one.
    next.kyc = kyc;
    expect(formerAccounts(store, next.id)).toEqual([id]);
  }
});

test('a new selfie answers a demand for one, and none for a new card', async () => {
  // Taken before the first report, which is signed with a later time. One and two milliseconds
  // earlier are therefore unused times, yet fresh enough to count.
  const begin = Date.now();
  const { prove, read, store, token, fetch } = await holdCard();
  await prove({});
  const check = checkOf(store, id);
  const { data: code_transaction } = await read('ma-giao-dich');
  const update = async (demand: string, ts: number) => {
    check.demand = demand;
    await read('xac-thuc-faceid', { soCmt: '079195000001', anhVideo: [] }, { code_transaction });
    const input = `{ signature: "${sign(ts)}", selfie: "/a.jpg" }`;
    const { data } = await ask({ fetch }, `mutation { update_kyc_selfie(input: ${input}) { status } }`, {
      token,
    });
    // The mutation succeeds in both cases; only the remaining demand tells whether the selfie was
    // what had been asked for.
    expect(data.update_kyc_selfie.status).toBe(true);
    return check.demand;
  };
  expect(await update('selfie_rejected', begin - 1)).toBeUndefined();
  expect(await update('idcard_expired', begin - 2)).toBe('idcard_expired');
});

test('a new check or card keeps the second level that was asked for before', async () => {
  const { prove, store, token, fetch, control } = await holdCard();
  await prove({});
  const levelTwo = () => store.customers.get(id)?.kyc?.manual_review;
  await ask({ fetch }, 'mutation { request_manual_review { errorCode } }', { token });
  // Set by hand, so that the next submission starts from a refusal and has to carry the request
  // for the second level over.
  store.customers.get(id)!.kyc!.status = 'rejected';
  await ask({ fetch }, `mutation { update_my_kyc(input: { ${complete(store)} }) { status } }`, { token });
  expect(store.customers.get(id)?.kyc).toMatchObject({ status: 'pending', manual_review: 'new' });
  expect(await prove({ soCmt: '079195000002' })).toBeUndefined();
  expect(levelTwo()).toBe('new');
  control.clock.advance({ minutes: 1 });
  expect(levelTwo()).toBe('success');
});

test('who was refused reaches no second level, and is not told to be verified', async () => {
  const { store, token, fetch, control } = await holdCard();
  await ask({ fetch }, `mutation { update_my_kyc(input: { ${complete(store)} }) { status } }`, { token });
  control.kyc.review({ customerId: id, isApproved: false });
  const { error } = await ask({ fetch }, 'mutation { request_manual_review { errorCode } }', { token });
  expect(error?.message).toBe('kyc_required');
  // The clerk has already decided. The minute gives a leftover review or notice the time to show
  // up, and the exact list below would reveal it.
  control.clock.advance({ minutes: 1 });
  expect(noticesOf(store, id).map(({ news }) => news)).toEqual(['identity_rejected']);
});

const person = (pose: string) => readFileSync(join(__dirname, 'person', `${pose}.jpg`)).toString('base64');
/**
 * The parts are split by bars, and the number stands on both sides, which is how a front and a
 * back are known to belong together.
 */
const CARD = {
  front: 'front|079195000001|NGUYỄN MINH ANH|14/09/1995|NỮ|Việt Nam|18 Lê Thánh Tôn',
  back: 'back|079195000001|20/05/2021|Cục Cảnh sát|14/09/2035|cccd_chip_ms',
};
const photoOf = (text: string, hasPortrait = false) => takePhoto(text, hasPortrait).toString('base64');

test('the reading service says in the language of the app what was wrong', async () => {
  const { fetch, token, read } = await open();
  const problem = async () => (await read('doc-noi-dung-ocr', {})).message;
  expect(await problem()).toMatch(/^Phiên/);
  // Only the GraphQL request carries this language. The second reading sends no such header, so
  // its English answer shows that the language is remembered from there.
  const headers = { 'accept-language': 'en' };
  await ask({ fetch }, 'query { notifications { unread_count } }', { token, headers });
  expect(await problem()).toMatch(/^This session/);
});

/** The part of a photo where the face is, from a place on; with `every` sixth point it is small. */
const cut = (photo: string, { from = 0, every = 1 } = {}) => {
  const whole = decode(Buffer.from(photo, 'base64'), { useTArray: true, formatAsRGBA: true });
  // The face lies within the upper left 480 by 640 points. A cut from 3 on gives 477 by 637, and
  // every sixth point gives 80 by 106, rounded down so that no point falls outside.
  const [width, height] = [480, 640].map((length) => Math.floor((length - from) / every)) as [number, number];
  const data = new Uint8Array(width * height * 4);
  for (let point = 0; point < width * height; point += 1) {
    // Leads a point of the cut back to its place in the photo: with every sixth point and a width
    // of 80, point 81 is column 1 of row 1, taken from x 6 and y 6.
    const [x, y] = [point % width, Math.floor(point / width)].map((place) => from + place * every);
    // A point takes four bytes, and rows are as long as those of the whole photo, not of the cut.
    const start = (y! * whole.width + x!) * 4;
    data.set(whole.data.subarray(start, start + 4), point * 4);
  }
  return encode({ data: data as never, width, height }, 80).data.toString('base64');
};

test('the reading service reads the card that it is shown, and knows its owner', async () => {
  const { read, store } = await open();
  const headers = { code_transaction: (await read('ma-giao-dich')).data };
  const front = photoOf(CARD.front, true);
  const readCard = (anhMatTruoc: string, anhMatSau: string) =>
    read('doc-noi-dung-ocr', { anhMatTruoc, anhMatSau }, headers);
  expect((await readCard(front, photoOf(CARD.back))).data).toMatchObject({
    soCmt: '079195000001',
    hoVaTen: 'NGUYỄN MINH ANH',
    ngayCap: '20/05/2021',
    loaiCmt: 'cccd_chip_ms',
  });
  // It shows a readable code, but not the text of a card.
  const pattern = photoOf('https://example.com');
  expect((await readCard(pattern, pattern)).status).toBe(400);
  expect((await readCard(front, photoOf(CARD.back.replace('079195000001', '079195000002')))).status).toBe(
    400,
  );

  const match = (poses: string[], soCmt = '079195000001') =>
    read('xac-thuc-faceid', { soCmt, anhVideo: poses.map((anh) => ({ anh })) }, headers);
  const [left = '', straight = '', right = ''] = ['left', 'straight', 'right'].map(person);
  expect((await match([left, straight, right])).status).toBe(200);
  /** Whether a person who looks at it will read that this is the owner. */
  const isOwner = async (poses: string[], number?: string) => {
    // The answer is 400 whether the poses were poor or the person is another one. The difference
    // is kept only in the check, where the clerks find it.
    expect((await match(poses, number)).status).toBe(400);
    return checkOf(store, id).selfie?.isOwner;
  };
  // Whoever can't turn the head still reaches a person; pictures of the card, or of its portrait, are no selfies.
  expect(await isOwner([straight, cut(straight, { from: 3 }), cut(straight, { from: 6 })])).toBe(true);
  // The straight pose is judged first and passes. The left one is then the very same picture,
  // nearer than ONE_PICTURE, and counts as a copy. The shifted cuts above differ enough to escape
  // that.
  expect(await isOwner([straight, straight, straight])).toBe(false);
  // The middle picture is looked at first; it shows no face, so the good poses beside it don't
  // help.
  expect(await isOwner([left, pattern, right])).toBe(false);
  expect(await isOwner([front, front, front])).toBe(false);
  // What a thief has who holds no more than a picture of the card.
  for (const portrait of [cut(front), cut(front, { every: 6 })])
    expect(await isOwner([portrait, portrait, portrait])).toBe(false);
  // The poses are the ones that passed, but the number is not that of the card that was read.
  expect(await isOwner([left, straight, right], '079195000002')).toBe(false);
  // Reading again replaces the card with one that has no portrait. With nothing to be like, even
  // the right face fails.
  await readCard(photoOf(CARD.front), photoOf(CARD.back));
  expect(await isOwner([left, straight, right])).toBe(false);
});

test('who repeats the check still holds the card that was verified', () => {
  const { store } = createBackend();
  const { kyc } = store.customers.get(seededCustomers.verified.id)!;
  expect(cardOf(store, store.customers.get(seededCustomers.verified.id)!)).toMatchObject({
    soCmt: kyc?.document_number,
    hoVaTen: kyc?.full_name,
    namSinh: '20/05/1992',
    noiTru: kyc?.address,
  });
});

test('clerks decide by themselves: they refuse strangers, and a verified identity holds until they have', async () => {
  const backend = createBackend();
  const review = async (name: 'new' | 'verified', isStranger?: boolean) => {
    const customer = backend.store.customers.get(seededCustomers[name].id)!;
    const read = cardOf(backend.store, customer);
    const submission = { document_number: read.soCmt };
    const check = checkOf(backend.store, customer.id);
    // There are three cases: a stranger, the owner, and undefined for a customer whose face was
    // never compared.
    const selfie = isStranger === undefined ? undefined : { card: read.soCmt, isOwner: !isStranger };
    Object.assign(check, { selfie, submission, read, demand: 'idcard_expired' });
    const { data } = await signInAs(backend, name);
    const input = `{ ${complete(backend.store, customer.id)} }`;
    await ask(backend, `mutation { update_my_kyc(input: ${input}) { status } }`, {
      token: data.signin_v2.access_token,
    });
    // Read before the clock moves: a new customer waits as pending, while a verified one stays
    // approved during the review.
    const before = customer.kyc?.status;
    backend.control.clock.advance({ minutes: 1 });
    expect(check.demand).toBe(isStranger === false ? undefined : 'idcard_expired');
    // The newest notice comes first, which matters because the same customers are reviewed several
    // times.
    const [told] = noticesOf(backend.store, customer.id);
    return [before, customer.kyc?.status, customer.kyc?.full_name, told?.news];
  };
  expect(await review('verified', true)).toEqual(['approved', 'approved', 'LÊ THỊ THU HÀ', 'identity_kept']);
  expect(await review('new', true)).toEqual(['pending', 'rejected', 'Nguyễn An', 'identity_rejected']);
  // Whoever was never looked at proves nothing either.
  expect(await review('new')).toEqual(['pending', 'rejected', 'Nguyễn An', 'identity_rejected']);
  // What the card says counts, not what was typed.
  expect(await review('new', false)).toEqual(['pending', 'approved', 'NGUYỄN MINH ANH', 'identity_approved']);
  expect(await review('verified', false)).toEqual([
    'approved',
    'approved',
    'LÊ THỊ THU HÀ',
    'identity_approved',
  ]);
});

test('an empty check is none: a person gets a name, and pictures that were really sent', async () => {
  const { store, token, fetch } = await open();
  const send = async (input: string) =>
    (await ask({ fetch }, `mutation { update_my_kyc(input: { ${input} }) { status } }`, { token })).error
      ?.message;
  const whole = complete(store);
  // Nothing at all, a last name of only a space, and paths to pictures that were never sent. The
  // path occurs four times, so all of them are replaced.
  for (const input of ['', whole.replace('Nguyễn', ' '), whole.replaceAll('a.jpg', 'b.jpg')])
    expect(await send(input)).toBe('kyc_incomplete');
  expect(store.customers.get(id)?.kyc).toBeNull();
  expect(await send(whole)).toBeUndefined();
});

test('a face that was matched with one card lets a person approve no other one', async () => {
  const backend = await open();
  const { store, token, read, control } = backend;
  control.kyc.pretend({ customerId: id, isAlike: true });
  const { data: code_transaction } = await read('ma-giao-dich');
  const review = async (matched: string, reviewed: string) => {
    for (const soCmt of [matched, reviewed]) {
      control.kyc.holdCard({ customerId: id, soCmt });
      await read('doc-noi-dung-ocr', {}, { code_transaction });
      // Only the first card gets a face comparison. When the numbers differ, the second card is
      // the last one read, but the selfie still belongs to the first.
      if (soCmt === matched) await read('xac-thuc-faceid', { soCmt, anhVideo: [] }, { code_transaction });
    }
    checkOf(store, id).submission = { document_number: reviewed };
    const input = `{ ${complete(store)} }`;
    await ask(backend, `mutation { update_my_kyc(input: ${input}) { status } }`, { token });
    control.clock.advance({ minutes: 1 });
    return store.customers.get(id)?.kyc?.status;
  };
  expect(await review('079195000001', '079195000002')).toBe('rejected');
  expect(await review('079195000001', '079195000001')).toBe('approved');
});
