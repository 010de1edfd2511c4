import { callerOf, type Context } from '../frame/context.ts';
import type { Customer } from '../frame/customer.ts';
import type { Resolvers } from '../frame/domain.ts';
import { refuse } from '../frame/errors.ts';
import { countRegistration, createCustomer, findCustomer, isPasswordOf, setPassword } from './accounts.ts';
import { checkCode, isRightCode, sendCode, spendCode } from './codes.ts';
import { contactOf } from './contacts.ts';
import { checkPin, describePin, setPin, validatePin } from './pins.ts';
import { endSession, refreshSession, signIn, takeOver, type Device } from './sessions.ts';

const done = { status: 'success', message: '' };

type Input<Fields> = { input?: Partial<Fields> | null };

const send = (contact: string | null | undefined, length: number | null | undefined, { store }: Context) => {
  sendCode(store, contact ?? '', length ?? 6);
  return done;
};

const resetPassword = (
  contact: string,
  { pin_code = '', new_password = '', confirm_password }: Partial<Record<string, string>>,
  { store }: Context,
) => {
  if (new_password !== confirm_password) refuse('password_not_match');
  checkCode(store, contact, pin_code);
  const customer = findCustomer(store, contact) ?? refuse('user_not_found');
  setPassword(store, customer, new_password);
  spendCode(store, contact, pin_code);
  endSession(store, customer.id);
  return { id: customer.id };
};

interface SignUp extends Device {
  email: string;
  phone: string;
  pin_code: string;
  first_name?: string | null;
  last_name?: string | null;
  not_allow_signup?: boolean | null;
}

const register = (store: Context['store'], input: SignUp) => {
  const phone = contactOf(input.phone) || refuse('invalid_phone');
  countRegistration(store, input.device);
  return createCustomer(store, {
    phone,
    verified_phone: true,
    first_name: input.first_name ?? '',
    last_name: input.last_name ?? '',
  });
};

const signUp = ({ input }: { input: SignUp }, { store }: Context) => {
  const contact = input.phone || input.email;
  checkCode(store, contact, input.pin_code);
  const known = findCustomer(store, contact);
  if (!known && input.not_allow_signup) refuse('user_not_found');
  const customer = known ?? register(store, input);
  spendCode(store, contact, input.pin_code);
  return { api_client: signIn(store, customer, input), flow: known ? 'sign_in' : 'sign_up' };
};

const pinField =
  (name: keyof ReturnType<typeof describePin>) => (customer: Customer, _: unknown, c: Context) =>
    describePin(c.store, customer)[name];

export const resolvers: Resolvers = {
  User: {
    has_pin_code: pinField('has_pin_code'),
    pin_type: pinField('pin_type'),
    pin_allowed_attempts: pinField('pin_allowed_attempts'),
    pin_blocking_duration: pinField('pin_blocking_duration'),
    pin_unblock_at: pinField('pin_unblock_at'),
    pin_enable_manual_unblock: pinField('pin_enable_manual_unblock'),
  },
  Query: {
    me: (_, __, context) => callerOf(context),
    check_otp: (_, { input }: Input<{ email: string; phone: string; otp_code: string }>, { store }) =>
      isRightCode(store, input?.phone || input?.email || '', input?.otp_code ?? ''),
  },
  Mutation: {
    refresh_token: (_, { input }: Input<Record<string, string>>, { store }) =>
      refreshSession(store, input?.access_token ?? '', input?.refresh_token ?? '', input?.client_id ?? ''),
    signin_v2: (_, { input }: Input<Device & { email: string; password: string }>, { store }) => {
      const customer = findCustomer(store, input?.email);
      if (!customer || !isPasswordOf(store, customer, input?.password ?? ''))
        return refuse('invalid_password');
      return signIn(store, customer, input ?? {});
    },
    signup_v3: (_, args, context) => signUp(args, context),
    re_login: (_, { input }: Input<{ re_login_token: string }>, { store }) => ({
      api_client: takeOver(store, input?.re_login_token ?? ''),
      flow: 'sign_in',
    }),
    signout: (_, __, context) => {
      endSession(context.store, callerOf(context).id);
      return true;
    },
    send_phone_otp: (
      _,
      { input }: Input<{ phone: string; check_exist: boolean; otp_length: number }>,
      context,
    ) => {
      if (input?.check_exist && !findCustomer(context.store, input.phone)) refuse('user_not_found');
      return send(input?.phone, input?.otp_length, context);
    },
    send_email_otp: (_, { input }: Input<{ email: string; otp_length: number }>, context) =>
      send(input?.email, input?.otp_length, context),
    send_email_verification_code: (_, { input }: Input<{ email: string; otp_length: number }>, context) =>
      send(input?.email, input?.otp_length, context),
    verify_phone: (_, { input }: Input<{ phone: string; token: string }>, { store }) => {
      checkCode(store, input?.phone ?? '', input?.token ?? '');
      return done;
    },
    verify_email: (_, { input }: Input<{ email: string; pin_code: string }>, { store }) => {
      checkCode(store, input?.email ?? '', input?.pin_code ?? '');
      return done;
    },
    reset_pw_by_phone: (_, { input }, context) => resetPassword(input?.phone ?? '', input ?? {}, context),
    reset_pw_by_email: (_, { input }, context) => resetPassword(input?.email ?? '', input ?? {}, context),
    create_pin_code: (_, { input }: Input<{ pin_code: string }>, context) => {
      const customer = callerOf(context);
      if (describePin(context.store, customer).has_pin_code) refuse('pin_code_existed');
      setPin(context.store, customer, input?.pin_code ?? '');
      return true;
    },
    validate_pin_code: (_, { input }: Input<{ pin_code: string }>, context) =>
      validatePin(context.store, callerOf(context), input?.pin_code ?? ''),
    update_pin_code: (_, { input }: Input<{ current_pin_code: string; new_pin_code: string }>, context) => {
      const customer = callerOf(context);
      checkPin(context.store, customer, input?.current_pin_code ?? '');
      setPin(context.store, customer, input?.new_pin_code ?? '');
      return true;
    },
    reset_pin_code: (_, { input }: Input<Record<string, string>>, context) => {
      const customer = callerOf(context);
      const contact = contactOf(input?.phone || input?.email);
      if (!contact || (contact !== customer.phone && contact !== customer.email)) refuse('invalid_contact');
      checkCode(context.store, contact, input?.otp_code ?? '');
      setPin(context.store, customer, input?.pin_code ?? '');
      spendCode(context.store, contact, input?.otp_code ?? '');
      return true;
    },
    update_online_status: (_, __, context) => callerOf(context) && done,
    update_freshchat_restore_id: (_, { input }: Input<{ freshchat_restore_id: string }>, context) => {
      callerOf(context).freshchat_restore_id = input?.freshchat_restore_id ?? null;
      return done;
    },
  },
};
