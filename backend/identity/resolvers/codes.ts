import { callerOf, type Context } from '../../frame/context.ts';
import type { Resolvers } from '../../frame/domain.ts';
import { refuse } from '../../frame/errors.ts';
import { changePhone, findCustomer, provePhone, setPassword } from '../accounts.ts';
import { checkCode, countNumber, isRightCode, sendCode, spendCode } from '../codes.ts';
import { contactOf, emailOf, phoneOf } from '../contacts.ts';
import { noteNewContact, refuseNewContact } from '../newContacts.ts';
import { endSession } from '../sessions.ts';

const done = { status: 'success', message: '' };

interface Input {
  input?: {
    phone?: string | null;
    email?: string | null;
    otp_length?: number | null;
    check_exist?: boolean | null;
    otp_code?: string | null;
    pin_code?: string | null;
    token?: string | null;
    new_password?: string | null;
    confirm_password?: string | null;
  } | null;
}

const contactIn = ({ input }: Input) => input?.phone || input?.email || '';

const send = (args: Input, context: Context) => {
  countNumber(context, contactIn(args));
  if (args.input?.check_exist && !findCustomer(context.store, contactIn(args))) refuse('user_not_found');
  sendCode(context, contactIn(args), args.input?.otp_length ?? 6);
  return done;
};

/** Leads to a new password. */
const verify = (args: Input, context: Context) => {
  checkCode(context, contactIn(args), args.input?.token || args.input?.pin_code || '');
  const customer = findCustomer(context.store, contactIn(args));
  if (customer) refuseNewContact(context.store, customer, contactIn(args));
  return done;
};

/** A new password ends the session of whoever knew the old one; whoever sets it while signed in stays. */
const resetPassword = (args: Input, context: Context) => {
  const { store, customer: caller } = context;
  const { pin_code, new_password, confirm_password } = args.input ?? {};
  if (new_password !== confirm_password) refuse('password_not_match');
  checkCode(context, contactIn(args), pin_code ?? '');
  const customer = findCustomer(store, contactIn(args)) ?? refuse('user_not_found');
  refuseNewContact(store, customer, contactIn(args));
  setPassword(store, customer, new_password ?? '');
  spendCode(context, contactIn(args), pin_code ?? '');
  if (caller !== customer) endSession(store, customer.id);
  return { id: customer.id };
};

/** One number or address, one customer. Partners send their codes there. */
const freeContact = (contact: string, context: Context) => {
  countNumber(context, contact);
  const owner = findCustomer(context.store, contact);
  if (owner && owner !== callerOf(context)) refuse('contact_taken');
  return contact;
};

/** A verified phone number or e-mail address stays until the code for the new one comes. */
const keepContact = (args: Input, context: Context) => {
  const contact = freeContact(contactOf(contactIn(args)) || refuse('invalid_contact'), context);
  const customer = callerOf(context);
  if (contact.includes('@')) {
    if (!customer.verified_email) customer.email = contact;
  } else if (!customer.verified_phone) changePhone(customer, contact);
  return customer;
};

const verifyOwnPhone = ({ input }: Input, context: Context) => {
  const phone = freeContact(phoneOf(input?.phone) || refuse('invalid_phone'), context);
  spendCode(context, phone, input?.token ?? '');
  const customer = callerOf(context);
  noteNewContact(context.store, customer, phone);
  return provePhone(context.store, customer, phone);
};

interface EmailInput {
  input?: { new_email?: string | null; pin_code?: string | null } | null;
}

const verifyOwnEmail = ({ input }: EmailInput, context: Context) => {
  const email = freeContact(emailOf(input?.new_email) || refuse('invalid_contact'), context);
  spendCode(context, email, input?.pin_code ?? '');
  const customer = callerOf(context);
  noteNewContact(context.store, customer, email);
  return Object.assign(customer, { email, verified_email: true });
};

export const codeResolvers: Resolvers = {
  Query: {
    check_otp: (_, args: Input, context) => isRightCode(context, contactIn(args), args.input?.otp_code ?? ''),
  },
  Mutation: {
    send_phone_otp: (_, args, context) => send(args, context),
    send_email_otp: (_, args, context) => send(args, context),
    send_email_verification_code: (_, args, context) => send(args, context),
    update_my_contact: (_, args, context) => keepContact(args, context),
    update_my_phone: (_, args, context) => verifyOwnPhone(args, context),
    update_my_email: (_, args, context) => verifyOwnEmail(args, context),
    verify_phone: (_, args, context) => verify(args, context),
    verify_email: (_, args, context) => verify(args, context),
    reset_pw_by_phone: (_, args, context) => resetPassword(args, context),
    reset_pw_by_email: (_, args, context) => resetPassword(args, context),
  },
};
