import {
  KEYS_TO_REMOVE,
  loadStorage,
  PERSIST_ROOT,
  removeStorage,
  saveStorage,
  STORAGE_KEY_LANGUAGE,
} from '../config';
import { setFirstTimeLogged, store } from '../state';
import { saveAccessToken } from '../state/slices/auth';
import { clearCustomer } from '../user';

/** Whose data this phone last held. A sign-out leaves it: some of the data outlives one. */
const OWNER_KEY = 'data_owner';

/** The next customer may just have chosen the language, and the store writes its own key again. */
const KEPT = [STORAGE_KEY_LANGUAGE, PERSIST_ROOT];

/**
 * A session can also end without a sign-out, for instance when its tokens are found unusable at the start. Whoever signs
 * in then still finds nothing of the customer before.
 */
export const forgetOtherCustomer = async (userId: string) => {
  const owner = await loadStorage(OWNER_KEY);
  if (owner === userId) return;
  void saveStorage(OWNER_KEY, userId);
  if (!owner) return;
  await Promise.all(KEYS_TO_REMOVE.filter((key) => !KEPT.includes(key)).map(removeStorage));
  const { auth, navigator } = store.getState();
  const cleared = clearCustomer();
  store.dispatch(saveAccessToken({ accessToken: auth.accessToken }));
  store.dispatch(setFirstTimeLogged(navigator.firstTimeLogged));
  await cleared.catch(() => undefined);
};
