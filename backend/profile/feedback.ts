// What customers write about the app. They ask for a request with one upload address a file; what belongs to it then
// comes in by the webhook.
import type { Customer } from '../frame/customer.ts';
import { randomToken, sameText } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import type { FeedbackFileInput } from '../schema/generated/frs-stock.d.ts';
import { openUpload } from '../uploads/index.ts';

/** As the webhook got it. */
export interface Feedback {
  id: string;
  token: string;
  userId: string;
  files?: string[];
  [field: string]: unknown;
}

const state = defineState('profile.feedback', () => ({
  /** The tokens of requests that nothing has come in for, by request. */
  open: new Map<string, string>(),
  received: [] as Feedback[],
}));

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
  const { open, received } = state(store);
  const feedback_id = `feedback-${open.size + received.length + 1}-${randomToken().slice(0, 8)}`;
  const token = randomToken();
  open.set(feedback_id, token);
  return {
    feedback_id,
    timestamp: String(store.clock.now()),
    token,
    user_id: customer.id,
    urls: files.map(
      ({ name, content_type }) => origin + openUpload(store, name || 'file', TYPES[content_type]).uploadPath,
    ),
  };
};

/** Takes each feedback once, from who asked for its request. */
export const receiveFeedback = async (request: Request, store: Store) => {
  const feedback = (await request.json().catch(() => null)) as Feedback | null;
  const { open, received } = state(store);
  const token = open.get(feedback?.id ?? '');
  if (!feedback || !token || !sameText(token, String(feedback.token)))
    return new Response(null, { status: 403 });
  open.delete(feedback.id);
  received.push(feedback);
  return new Response(null, { status: 204 });
};

export const receivedFeedback = (store: Store) => state(store).received;
