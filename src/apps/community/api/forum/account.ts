import { appGraphql, client, EndPointContext } from '@/core/graphql';
import { watchSession } from '@/core/session';
import { store, type User } from '@/core/state';
import { setForumUser, setUnreadForumNotices, type CommunityUser } from '@/core/state/slices/discourse';
import { DiscourseRestClient, ForumError } from './client';

const SIGN_UP_DISCOURSE = appGraphql(`
  mutation sign_up_discourse {
    sign_up_discourse {
      status
    }
  }
`);

const actFor = (username: string) => ({ 'Api-Username': username });

const fetchCommunityUserProfile = async (username: string) => {
  const path = `u/${encodeURIComponent(username)}.json`;
  const { user } = await DiscourseRestClient.get<{ user?: CommunityUser | null }>(path, actFor(username));
  if (!user) throw new ForumError('no account');
  return user;
};

/**
 * Loads the customer's account on the forum, which the server creates when there is none. The store keeps it unless
 * the customer has left by then.
 */
export const setUpDiscourseAccount = async ({ uid, discourse }: Pick<User, 'uid' | 'discourse'>) => {
  const isCurrent = watchSession();
  if (!uid) throw new ForumError('no account');
  if (!discourse?.is_sign_up) {
    const context = { endPoint: EndPointContext.APP };
    const { data } = await client.mutate({ mutation: SIGN_UP_DISCOURSE, context });
    if (!data?.sign_up_discourse?.status) throw new ForumError('no account');
  }
  const user = await fetchCommunityUserProfile(uid);
  if (isCurrent()) store.dispatch(setForumUser(user));
  return user;
};

/** One customer's account is never the next one's. */
let settingUp: { uid: User['uid']; account: Promise<CommunityUser> } | undefined;

/** The customer's own account. It may still be on its way, or have failed before. */
const ownAccount = async () => {
  const { discourse, user } = store.getState();
  if (discourse.user) return discourse.user;
  if (!user) throw new ForumError('no account');
  if (settingUp && settingUp.uid === user.uid) return settingUp.account;
  const account = setUpDiscourseAccount(user);
  settingUp = { uid: user.uid, account };
  const forget = () => {
    if (settingUp?.account === account) settingUp = undefined;
  };
  account.then(forget, forget);
  return account;
};

/** News may also be read by whoever has no account yet. */
export const asReader = () => {
  const { user, defaultUserName } = store.getState().discourse;
  return actFor(user?.username ?? defaultUserName);
};

/** Whatever is written, and whatever is private, belongs to the customer's own account and to no other. */
export const asMember = async () => actFor((await ownAccount()).username);

export const ownUsername = async () => (await ownAccount()).username;

export const fetchUnreadNotification = async () => {
  const isCurrent = watchSession();
  const path = 'notifications/totals.json';
  const { unread_notifications: unread } = await DiscourseRestClient.get<{
    unread_notifications?: number | null;
  }>(path, await asMember());
  if (isCurrent() && typeof unread === 'number') store.dispatch(setUnreadForumNotices(unread));
};
