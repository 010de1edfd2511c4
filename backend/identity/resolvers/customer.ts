import { callerOf, type Context } from '../../frame/context.ts';
import type { Resolvers } from '../../frame/domain.ts';

const done = { status: 'success', message: '' };

/** A file that this server keeps is told by its whole address. */
const address = (path: string | null | undefined, { origin }: Context) =>
  path?.startsWith('/') ? origin + path : path;

export const customerResolvers: Resolvers = {
  Query: {
    me: (_, __, context) => callerOf(context),
  },
  User: {
    avatar: ({ avatar }, _, context) => address(avatar, context),
    /** In a browser, the friend's opens the app there: it takes a link behind the "#" of its own address. */
    referral_url: ({ referral_code }, _, { request }) => {
      const link = `https://link.tamberlow.example/join?ref-code=${referral_code}`;
      const page = request.headers.get('origin');
      return page ? `${page}/#${link}` : link;
    },
  },
  ContractDocument: {
    url: ({ url }, _, context) => address(url, context),
  },
  Mutation: {
    update_online_status: (_, __, context) => callerOf(context) && done,
    update_basic_info: (_, { input }, context) => {
      const { first_name, last_name, avatar } = input ?? {};
      const customer = callerOf(context);
      if (first_name) customer.first_name = first_name;
      if (last_name) customer.last_name = last_name;
      if (avatar) customer.avatar = avatar;
      return customer;
    },
    /** Only the first answer counts. */
    complete_challenge: (_, { completed }, context) => {
      const customer = callerOf(context);
      customer.completed_challenge ??= completed;
      return { status: 'success', error_message: null };
    },
    update_freshchat_restore_id: (_, { input }, context) => {
      callerOf(context).freshchat_restore_id = input?.freshchat_restore_id ?? null;
      return done;
    },
  },
};
