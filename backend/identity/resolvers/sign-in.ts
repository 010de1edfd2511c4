import { callerName } from '../../frame/caller.ts';
import { callerOf, type Context } from '../../frame/context.ts';
import type { Resolvers } from '../../frame/domain.ts';
import { fitsToday, isUsedUp, noteOwn } from '../../frame/daily.ts';
import { refuse } from '../../frame/errors.ts';
import { readAccount } from '../../issuer/index.ts';
import type { SignInInput, SignUpInput, SocialSignInInput } from '../../schema/generated/app.d.ts';
import {
  accountFor,
  checkedName,
  countRegistration,
  createCustomer,
  findCustomer,
  isPasswordOf,
  plainName,
  provePhone,
  takeOpened,
} from '../accounts.ts';
import { checkCode, forgetProvenCode, spendCode } from '../codes.ts';
import { contactOf, phoneOf } from '../contacts.ts';
import { endSession, isKnownDevice, refreshSession, signIn, takeOver } from '../sessions.ts';

interface Args<Fields> {
  input?: Fields | null;
}

const namesOf = (fullName: string) => {
  const words = plainName(fullName).split(' ');
  return { first_name: words.at(-1), last_name: words.slice(0, -1).join(' ') };
};

/** Accounts whose password somebody gets wrong in a day, and not right: whoever tries ever new ones has a list of them. */
const WRONG = { name: 'wrong passwords', most: 50 };

/** Wrong passwords keep nobody out but who types them: the owner's own phone has tries of its own. */
const signInByPassword = ({ input }: Args<SignInInput>, context: Context) => {
  const { store } = context;
  const customer = findCustomer(store, input?.email);
  const isOwnPhone = customer && isKnownDevice(store, customer, input ?? {});
  const guesser = isOwnPhone ? 'own phone' : callerName(context);
  const meant = customer ?? { id: contactOf(input?.email) };
  if (!isOwnPhone && isUsedUp(store, WRONG, guesser)) refuse('too_many_passwords');
  const isRight = isPasswordOf(store, meant, input?.password ?? '', guesser);
  if (!customer || !isRight) {
    fitsToday(store, WRONG, guesser, [meant.id]);
    return refuse('invalid_password');
  }
  noteOwn(store, WRONG, guesser, meant.id);
  return signIn(store, customer, input ?? {});
};

/** Whoever chose an account that nobody has registered gets one, which has no phone number yet. */
const signInByAccount = ({ input }: Args<SocialSignInInput>, context: Context) => {
  const { store } = context;
  const { email, name } = readAccount(store, input?.type ?? '', input?.code ?? '');
  const known = findCustomer(store, email);
  if (!known) countRegistration(context, { contact: email, device: input?.app_instance_id });
  const customer =
    known ?? createCustomer(store, { email: contactOf(email), verified_email: true, ...namesOf(name) });
  return { client: signIn(store, customer, input ?? {}) };
};

const register = (context: Context, { phone, first_name, last_name, device }: SignUpInput) => {
  const { store } = context;
  const contact = phoneOf(phone) || refuse('invalid_phone');
  const names = { first_name: checkedName(first_name), last_name: checkedName(last_name) };
  countRegistration(context, { contact, device });
  return takeOpened(store, contact, names) ?? provePhone(store, createCustomer(store, names), contact);
};

/** An account that somebody else has opened is as new as any other. */
const enterOpened = (context: Context, { phone, email, device }: SignUpInput) => {
  const contact = phone || email;
  if (!accountFor(context.store, contact)) return undefined;
  countRegistration(context, { contact, device });
  return takeOpened(context.store, contact);
};

/** Signs in whoever proves a known phone number or e-mail address; registers a new one unless that is excluded. */
const signUp = ({ input }: Args<SignUpInput>, context: Context) => {
  const { store } = context;
  if (!input) return refuse('invalid_contact');
  const contact = input.phone || input.email;
  checkCode(context, contact, input.pin_code);
  const known =
    findCustomer(store, contact) ?? (input.not_allow_signup ? enterOpened(context, input) : undefined);
  if (!known && input.not_allow_signup) refuse('user_not_found');
  const customer = known ?? register(context, input);
  const api_client = signIn(store, customer, input);
  spendCode(context, contact, input.pin_code);
  return { api_client, flow: known ? 'sign_in' : 'sign_up' };
};

/** A code that has led here is used up only now: whoever never heard of the other phone enters it once more. */
const signInAnyway = (token: string, store: Context['store']) => {
  const api_client = takeOver(store, token);
  forgetProvenCode(store, api_client.user.phone, api_client.user.email);
  return { api_client, flow: 'sign_in' };
};

export const signInResolvers: Resolvers = {
  Mutation: {
    refresh_token: (_, { input }, { store }) => refreshSession(store, input ?? {}),
    signin_v2: (_, args, context) => signInByPassword(args, context),
    social_sign_in_v3: (_, args, context) => signInByAccount(args, context),
    signup_v3: (_, args, context) => signUp(args, context),
    re_login: (_, { input }, { store }) => signInAnyway(input?.re_login_token ?? '', store),
    signout: (_, __, context) => {
      endSession(context.store, callerOf(context).id);
      return true;
    },
  },
};
