// Files that the app sends: an operation answers a one-time address for a PUT, and where the file is served then.
import { callerOf, type Context } from '../frame/context.ts';
import { defineDomain, type Resolvers } from '../frame/domain.ts';
import { refuse } from '../frame/errors.ts';
import { randomToken } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';

const LIFE = 15 * 60_000;

interface Upload {
  path: string;
  type: string;
  expiresAt: number;
  /** Who has sent it. */
  ownerId?: string;
}

const uploadsOf = defineState('uploads', () => ({
  awaited: new Map<string, Upload>(),
  /** Earlier ones have their `body` here. */
  files: new Map<string, { body?: ArrayBuffer; type: string; ownerId?: string }>(),
}));

/** No page, and nothing else that a browser would run. */
const TYPES = [
  ...['jpeg', 'jpg', 'png', 'gif', 'webp', 'heic', 'heif'].map((kind) => `image/${kind}`),
  ...['mp4', 'quicktime', 'webm', 'ogg'].map((kind) => `video/${kind}`),
  'application/pdf',
];

/** In bytes; a file may have twenty-five million. */
const LARGEST = 26_000_000;

/** Of a long name the end stays, which tells the kind of file. */
const LONGEST_NAME = 100;
const pathFor = (filename: string) =>
  `/uploads/files/${randomToken()}/${encodeURIComponent([...filename].slice(-LONGEST_NAME).join(''))}`;

/** Opens a one-time address for a customer's file. Both answers are paths on this server. */
export const openUpload = (store: Store, filename: string, type: string, ownerId: string) => {
  const token = randomToken();
  const path = pathFor(filename);
  const { awaited } = uploadsOf(store);
  const now = store.clock.now();
  for (const [old, { expiresAt }] of awaited) if (expiresAt <= now) awaited.delete(old);
  awaited.set(token, { path, type, ownerId, expiresAt: now + LIFE });
  // The address of an upload tells after "com/" where the file will be, as that of a storage service does.
  return { uploadPath: `/uploads/send/storage.com${path}?token=${token}`, path };
};

/** Keeps a picture that has come within a request, as if the customer had sent it by itself. Answers its path. */
export const keepPicture = (store: Store, ownerId: string, name: string, body: Uint8Array<ArrayBuffer>) => {
  const path = pathFor(name);
  store.files.write(path, body.buffer);
  uploadsOf(store).files.set(path, { type: 'image/jpeg', ownerId });
  return path;
};

export const dropPicture = (store: Store, path: string) => {
  uploadsOf(store).files.delete(path);
  store.files.remove(path);
};

const receive = async (request: Request, store: Store) => {
  const { awaited, files } = uploadsOf(store);
  const token = new URL(request.url).searchParams.get('token') ?? '';
  const upload = awaited.get(token);
  awaited.delete(token);
  if (request.method !== 'PUT' || !upload || upload.expiresAt <= store.clock.now()) {
    return new Response('This address is used up', { status: 403 });
  }
  const body = await request.arrayBuffer();
  if (body.byteLength > LARGEST) return new Response('This file is too large', { status: 413 });
  store.files.write(upload.path, body);
  files.set(upload.path, { type: upload.type, ownerId: upload.ownerId });
  return new Response(null, { status: 200 });
};

/** Whoever leaves takes along what they have sent, but for what is others', too. */
export const forgetFiles = (store: Store, customerId: string, isShared: (path: string) => boolean) => {
  const { awaited, files } = uploadsOf(store);
  for (const [token, { ownerId }] of awaited) if (ownerId === customerId) awaited.delete(token);
  for (const [path, { ownerId }] of files)
    if (ownerId === customerId && !isShared(path)) dropPicture(store, path);
};

/** What was sent to an address; nothing when nothing was. */
export const readUpload = (store: Store, path: string) => {
  const file = uploadsOf(store).files.get(path);
  if (!file) return undefined;
  const body = file.body ?? store.files.read(path);
  return body && { body, type: file.type };
};

/** Whoever sends a file names its type. A page among them must not act as the app, which has the same origin. */
const HARMLESS = { 'content-security-policy': 'sandbox', 'x-content-type-options': 'nosniff' };

const serve = (request: Request, store: Store) => {
  const file = readUpload(store, new URL(request.url).pathname);
  return file
    ? new Response(file.body, { headers: { ...HARMLESS, 'content-type': file.type } })
    : new Response('Not found', { status: 404 });
};

const uploadUrl = (
  { input }: { input?: { filename?: string | null; content_type?: string | null } | null },
  context: Context,
) => {
  const { id } = callerOf(context);
  const type = TYPES.find((known) => known === input?.content_type) ?? refuse('invalid_file_type');
  const { uploadPath, path } = openUpload(context.store, input?.filename || 'file', type, id);
  return { upload_signed_url: context.origin + uploadPath, resource_url: context.origin + path };
};

/** For the pictures of an identity check, named by what they show. */
const kycUploadUrl = ({ type }: { type?: string | null }, context: Context) => {
  const { id } = callerOf(context);
  const { uploadPath, path } = openUpload(context.store, `${type || 'picture'}.jpg`, 'image/jpeg', id);
  return { url: context.origin + uploadPath, path };
};

const kycResolvers: Resolvers<'stock'> & Resolvers<'frs-stock'> = {
  Query: { kyc_upload_url: (_, args, context) => kycUploadUrl(args, context) },
};

export const uploads = defineDomain({
  resolvers: {
    app: { Query: { upload_url: (_, args, context) => uploadUrl(args, context) } },
    'frs-stock': kycResolvers,
    stock: kycResolvers,
  },
  routes: { '/uploads/send/': receive, '/uploads/files/': serve },
});
