import type { Push, PushMessage } from '../push';
import { followEvents } from '../server-events';
import { webStorage } from '../web-storage';
import { randomUuid } from '@/platform/random';
import { backendOrigin } from '@/platform/settings';

const storage = webStorage('sessionStorage');
const TOKEN_KEY = 'push_token';

const getToken = () => {
  const known = storage.getItem(TOKEN_KEY);
  if (known) return known;
  const token = randomUuid();
  storage.setItem(TOKEN_KEY, token);
  return token;
};

/** A page only hears the back end's pushes while it is open, so none is ever tapped in the background. */
export const localPush: Push = {
  getToken: async () => getToken(),
  getLaunchMessage: async () => undefined,
  onMessage: (handler) =>
    followEvents(`${backendOrigin()}/push/follow?token=${getToken()}`, ({ data: text }) => {
      const message = JSON.parse(text) as Partial<PushMessage>;
      handler({ ...message, data: message.data ?? {} });
    }),
  onTapped: () => () => undefined,
  setBackgroundHandler: () => undefined,
};
