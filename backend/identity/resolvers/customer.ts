/*
 * Answers queries on the caller's profile and changes parts of it. The mutations write straight to
 * the record that callerOf gives, and update_basic_info returns that same record, so the User
 * resolvers work out their fields from the changed values.
 */
import { callerOf } from '../../frame/context.ts';
import type { Resolvers } from '../../frame/domain.ts';
import { address, avatarOf, checkedPicture, shareable } from '../../frame/links.ts';
import { checkedName } from '../accounts.ts';
import { resetsFrom } from '../newContacts.ts';

const done = { status: 'success', message: '' };

export const customerResolvers: Resolvers = {
  Query: {
    me: (_, __, context) => callerOf(context),
  },
  User: {
    // The app takes who has none straight to where one is typed.
    phone: ({ phone }) => phone ?? '',
    email: ({ email }) => email ?? '',
    phone_resets_from: (customer, _, { store }) => resetsFrom(store, customer, 'phone'),
    email_resets_from: (customer, _, { store }) => resetsFrom(store, customer, 'email'),
    avatar: (customer, _, context) => avatarOf(customer, context),
    referral_url: ({ referral_code }, _, context) => shareable(`join?ref-code=${referral_code}`, context),
  },
  ContractDocument: {
    url: ({ url }, _, context) => address(url, context),
  },
  Mutation: {
    // Stores nothing: the caller is looked up, and that alone decides whether `done` is the
    // answer.
    update_online_status: (_, __, context) => callerOf(context) && done,
    update_basic_info: (_, { input }, context) => {
      const { first_name, last_name, avatar } = input ?? {};
      const customer = callerOf(context);
      // A field that is missing or empty keeps its stored value, so the app can send just what has
      // changed.
      if (first_name) customer.first_name = checkedName(first_name);
      if (last_name) customer.last_name = checkedName(last_name);
      if (avatar) customer.avatar = checkedPicture(avatar);
      return customer;
    },
    update_freshchat_restore_id: (_, { input }, context) => {
      // A request without an id clears the stored one to null.
      callerOf(context).freshchat_restore_id = input?.freshchat_restore_id ?? null;
      return done;
    },
  },
};
