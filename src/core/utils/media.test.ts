/*
 * Runs the upload, read, pick and permission helpers against a test backend on localhost, and
 * compares what it received or serves with what went in. One sign-in serves all the tests, while
 * the list of sent requests is emptied before each and spies are restored after each, so a test
 * sees only its own requests. Spies on the platform modules or `fetch` force the cases that need a
 * fixed answer, such as an odd status or silence.
 */
import { PermissionsAndroid, Platform } from 'react-native';
import { files } from '@/platform/files';
import { photos } from '@/platform/photos';
import { connectBackend, signInAs } from '@/testing/backend';
import { nextTurn } from '@/testing/turns';
import {
  getBase64,
  getPermissionDownload,
  makeRequest,
  pickImage,
  sendPresignedUrlWithBase64,
  uploadFile,
  uploadToStockFile,
} from './media';

const ORIGIN = 'http://localhost:4000';
/** Any address that the test can read stands for a local file. */
const PICTURE = `${ORIGIN}/remote-config`;
const PNG = 'data:image/png;base64,SGVsbG8=';

let backend: ReturnType<typeof connectBackend>;

beforeAll(async () => {
  backend = connectBackend();
  await signInAs('verified');
});
beforeEach(() => void backend.sent.splice(0));
afterEach(() => jest.restoreAllMocks());

const puts = () => backend.sent.filter(({ path }) => path.startsWith('/uploads/send'));

test('a file is stored under the address that is answered', async () => {
  const file = { filepath: PICTURE, filetype: 'image/jpeg', filename: 'me.jpg' };
  const served = await uploadFile(file);
  const [stored, original] = await Promise.all([fetch(served ?? ''), fetch(PICTURE)]);
  expect(await stored.text()).toBe(await original.text());
  expect(stored.headers.get('content-type')).toBe('image/jpeg');
});

test('without a type, an address or a taken upload there is no stored file', async () => {
  expect(await uploadFile({ filepath: PICTURE, filename: 'me.jpg' })).toBeUndefined();
  // Without a type `uploadFile` returns before it asks for an address, so not even the query goes
  // out.
  expect(backend.sent).toEqual([]);

  backend.control.faults.add({ kind: 'failing', operation: 'upload_url' });
  const file = { filepath: PICTURE, filetype: 'image/jpeg', filename: 'me.jpg' };
  expect(await uploadFile(file)).toBeUndefined();
  expect(puts()).toEqual([]);

  // `makeRequest` takes 200 alone, so 204 fails too, and it rejects with the bare value `false`,
  // not an `Error`.
  jest.spyOn(files, 'upload').mockResolvedValue(204);
  await expect(makeRequest(`${ORIGIN}/uploads/send/x`, file)).rejects.toBe(false);
});

test('progress is told in whole percents', async () => {
  jest.spyOn(files, 'upload').mockImplementation(async ({ onProgress }) => {
    [0, 0.333, 1].forEach((part) => onProgress?.(part));
    return 200;
  });
  const percents: number[] = [];
  const file = { filepath: PICTURE, filetype: 'image/jpeg', filename: 'me.jpg' };
  await makeRequest(`${ORIGIN}/uploads/send/x`, file, (percent) => percents.push(percent));
  expect(percents).toEqual([0, 33, 100]);
});

test('a Base64 picture is sent as its bytes, once', async () => {
  const path = await uploadToStockFile(PNG, 'ID_FRONT');
  expect(await (await fetch(ORIGIN + path)).text()).toBe('Hello');
  const [put] = puts();
  expect(put?.headers.get('content-type')).toBe('image/jpeg');
  expect(put?.headers.get('content-encoding')).toBe('base64');
  // The address was used up by the upload above, so the same picture sent there again gives
  // nothing.
  expect(await sendPresignedUrlWithBase64(`${ORIGIN}${put?.path}`, PNG)).toBeUndefined();
});

test('a store that takes the connection and says nothing is given up', async () => {
  jest.useFakeTimers();
  const silent = jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => undefined));
  const sent = sendPresignedUrlWithBase64(`${ORIGIN}/uploads/send/x`, PNG);
  // As long as `LONGEST_UPLOAD`. The async form also lets pending promises go on between timers.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await sent).toBeUndefined();
  silent.mockRestore();
  jest.useRealTimers();
});

test('files are read as Base64; what cannot be read is empty', async () => {
  const text = await (await fetch(PICTURE)).text();
  expect(atob(await getBase64(PICTURE))).toBe(text);
  expect(await getBase64(`${ORIGIN}/nothing-here`)).toBe('');
  // Neither `data:` nor `//` is in it, so it is answered without a read; the address above fails
  // in the download instead.
  expect(await getBase64('no-address')).toBe('');
});

test('a cancelled pick never resolves', async () => {
  jest.spyOn(photos, 'pick').mockResolvedValue(undefined);
  const onEnd = jest.fn();
  // `finally` would run on a rejection as well, so this shows that the promise stays pending.
  void pickImage().finally(onEnd);
  await nextTurn();
  expect(onEnd).not.toHaveBeenCalled();
});

// 28 is the last version that is asked: at 29 "denied" changes nothing, because the request is
// never made.
test.each([
  ['android', 28, 'denied', false],
  ['android', 28, 'granted', true],
  ['android', 29, 'denied', true],
  ['ios', '18.0', 'denied', true],
] as const)('saving on %s %s, asked: %s', async (os, version, answer, allowed) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(answer);
  expect(await getPermissionDownload()).toBe(allowed);
});
