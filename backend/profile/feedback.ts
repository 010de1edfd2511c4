// What customers write about the app. They ask for a request with one upload address a file; what belongs to it then
// comes in by the webhook.
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { randomToken } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { isTooLong } from '../frame/texts.ts';
import { DAY } from '../frame/workingDays.ts';
import type { FeedbackFileInput } from '../schema/generated/frs-stock.d.ts';
import { openUpload } from '../uploads/index.ts';

/** As the webhook got it. */
export interface Feedback {
  id: string;
  userId: string;
  files?: string[];
  [field: string]: unknown;
}

const state = defineState('profile.feedbacks', () => ({
  /** Requests that nothing has come in for, by their tokens. */
  open: new Map<string, { id: string; customerId: string; files: string[]; expiresAt?: number }>(),
  received: [] as Feedback[],
}));

/** Slow networks take long for videos. */
const LIFE = DAY;
/** The app sends five at most. */
const MOST_FILES = 20;

const TYPES = {
  JPG: 'image/jpeg',
  JPEG: 'image/jpeg',
  PNG: 'image/png',
  GIF: 'image/gif',
  MP4: 'video/mp4',
  WEBM: 'video/webm',
  OGG: 'video/ogg',
};

export const openRequest = (
  store: Store,
  customer: Customer,
  files: readonly FeedbackFileInput[],
  origin: string,
) => {
  if (files.length > MOST_FILES) refuse('request_too_large');
  const { open, received } = state(store);
  const now = store.clock.now();
  for (const [old, { expiresAt = 0 }] of open) if (expiresAt <= now) open.delete(old);
  const feedback_id = `feedback-${open.size + received.length + 1}-${randomToken().slice(0, 8)}`;
  const token = randomToken();
  const uploads = files.map(({ name, content_type }) =>
    openUpload(store, name || 'file', TYPES[content_type], customer.id),
  );
  const paths = uploads.map(({ path }) => path);
  open.set(token, { id: feedback_id, customerId: customer.id, files: paths, expiresAt: now + LIFE });
  return {
    feedback_id,
    timestamp: String(now),
    token,
    user_id: customer.id,
    urls: uploads.map(({ uploadPath }) => origin + uploadPath),
  };
};

/** Takes each feedback once. The token tells whose it is and which files belong to it, whatever else was sent. */
export const receiveFeedback = async (request: Request, store: Store) => {
  const text = await request.text();
  if (isTooLong(text)) return new Response(null, { status: 413 });
  const feedback = (await new Response(text).json().catch(() => null)) as Feedback | null;
  const { open, received } = state(store);
  const asked = open.get(String(feedback?.token));
  const customer = asked && store.customers.get(asked.customerId);
  if (!customer) return new Response(null, { status: 403 });
  open.delete(String(feedback?.token));
  const { id, files } = asked;
  const { phone, email } = customer;
  received.push({ ...feedback, id, userId: customer.id, phoneNumber: phone, email, files });
  return new Response(null, { status: 204 });
};

/** Whoever leaves takes it along. */
export const forgetFeedback = (store: Store, customerId: string) => {
  const feedback = state(store);
  for (const [token, asked] of feedback.open)
    if (asked.customerId === customerId) feedback.open.delete(token);
  feedback.received = feedback.received.filter(({ userId }) => userId !== customerId);
};

export const receivedFeedback = (store: Store) => state(store).received;
