import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createBackend, seededCustomers } from '..';
import { ask, tokenOf } from '../testing';
import { openUpload, readUpload } from '../uploads';

const BALANCE = '{ fs_withdrawable_amount { amount } }';

test('a back end that starts again knows its customers, their money and their sessions', async () => {
  const before = createBackend();
  before.control.clock.advance({ days: 40 });
  const token = await tokenOf(before, 'invested');
  const { data } = await ask(before, BALANCE, { token });

  const after = createBackend({ snapshot: before.snapshot() });
  expect(await ask(after, BALANCE, { token })).toEqual({ status: 200, data });
  expect(after.control.savings.books()).toEqual(before.control.savings.books());
});

test('an uploaded picture outlives a restart beside the snapshot, not in it', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'uploads-'));
  try {
    const before = createBackend({ uploads: folder });
    const { uploadPath, path } = openUpload(before.store, 'Ảnh 1.png', 'image/png', 'somebody');
    const body = new Uint8Array(1000).fill(7);
    await before.fetch(`http://backend${uploadPath}`, { method: 'PUT', body });
    const snapshot = before.snapshot();
    expect(snapshot.includes(Buffer.from(body))).toBe(false);
    const after = createBackend({ uploads: folder, snapshot });
    expect(new Uint8Array(readUpload(after.store, path)!.body)).toEqual(body);
  } finally {
    rmSync(folder, { recursive: true });
  }
});

test('what happens to a seeded customer at one back end stays there', () => {
  const [one, other] = [createBackend(), createBackend()].map(({ store }) =>
    store.customers.get(seededCustomers.verified.id),
  );
  Object.assign(one?.kyc ?? {}, { status: 'rejected' });
  Object.assign(one?.bank_info ?? {}, { verified: false });
  expect(other).toMatchObject({ kyc: { status: 'approved' }, bank_info: { verified: true } });
});
