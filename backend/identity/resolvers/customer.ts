import { callerOf, type Context } from '../../frame/context.ts';
import type { Customer } from '../../frame/customer.ts';
import type { Resolvers } from '../../frame/domain.ts';

const done = { status: 'success', message: '' };

/** A file that this server keeps is told by its whole address. */
const address = (path: string | null, { origin }: Context) => (path?.startsWith('/') ? origin + path : path);

export const customerResolvers: Resolvers = {
  Query: {
    me: (_, __, context) => callerOf(context),
  },
  User: {
    avatar: ({ avatar }: Customer, _, context) => address(avatar, context),
  },
  ContractDocument: {
    url: ({ url }: { url: string }, _, context) => address(url, context),
  },
  Mutation: {
    update_online_status: (_, __, context) => callerOf(context) && done,
    update_freshchat_restore_id: (_, { input }: { input?: { freshchat_restore_id?: string } }, context) => {
      callerOf(context).freshchat_restore_id = input?.freshchat_restore_id ?? null;
      return done;
    },
  },
};
