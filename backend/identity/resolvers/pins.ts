/*
 * Creates, checks, changes and resets a customer's PIN, and shows its state as fields of User.
 * Updating and resetting prove the customer in different ways, by the current PIN or by a code,
 * and then meet in changePin, which warns the owner. The refusals come before the PIN is written,
 * so a refused request leaves the old one in place.
 */
import { callerOf, type Context } from '../../frame/context.ts';
import type { Customer } from '../../frame/customer.ts';
import type { Resolvers } from '../../frame/domain.ts';
import { refuse } from '../../frame/errors.ts';
import type { Store } from '../../frame/store.ts';
import type { PinCodeInput, ResetPinInput, UpdatePinInput } from '../../schema/generated/app.d.ts';
import { owns } from '../accounts.ts';
import { checkCode, spendCode } from '../codes.ts';
import { contactOf } from '../contacts.ts';
import { refuseNewContact } from '../newContacts.ts';
import { checkPin, describePin, enterPin, setPin } from '../pins.ts';
import { warnOwner } from '../warnings.ts';

type Args<Input> = { input?: Input | null };

const createPin = ({ input }: Args<PinCodeInput>, context: Context) => {
  const customer = callerOf(context);
  // An existing PIN can't be replaced here: that takes the current PIN or a code.
  if (describePin(context.store, customer).has_pin_code) refuse('pin_code_existed');
  setPin(context.store, customer, input?.pin_code ?? '');
  return true;
};

/** The owner is told of a change, not of the first PIN. */
const changePin = (store: Store, customer: Customer, digits: string) => {
  // Has to be read before setPin, after which a first PIN would look like a changed one. A reset
  // can get here without a PIN.
  const hadPin = describePin(store, customer).has_pin_code;
  setPin(store, customer, digits);
  if (hadPin)
    warnOwner(store, customer, { vi: 'mã PIN của bạn vừa được đổi', en: 'your PIN has been changed' });
};

const updatePin = ({ input }: Args<UpdatePinInput>, context: Context) => {
  const customer = callerOf(context);
  // The result is not used, so a wrong PIN stops the change by throwing. Coming first, it also
  // keeps the answer "unchanged" from whoever doesn't know the current PIN.
  checkPin(context.store, customer, input?.current_pin_code ?? '');
  if (input?.new_pin_code === input?.current_pin_code) refuse('pin_code_unchanged');
  changePin(context.store, customer, input?.new_pin_code ?? '');
  return true;
};

/** A new PIN for a code that went to the customer's own phone number or e-mail address. */
const resetPin = ({ input }: Args<ResetPinInput>, context: Context) => {
  const customer = callerOf(context);
  // The phone number wins when both are sent; an empty one falls through to the e-mail address.
  const contact = contactOf(input?.phone || input?.email);
  if (!contact || !owns(customer, contact)) refuse('invalid_contact');
  if (describePin(context.store, customer).pin_enable_manual_unblock) refuse('pin_code_blocked');
  refuseNewContact(context.store, customer, contact);
  // The code is checked before the PIN changes and spent after it. If setPin throws, spendCode is
  // not reached and the same code can be sent again with another PIN.
  checkCode(context, contact, input?.otp_code ?? '');
  changePin(context.store, customer, input?.pin_code ?? '');
  spendCode(context, contact, input?.otp_code ?? '');
  return true;
};

/**
 * Each name becomes a resolver of User below and has to be a key of what describePin returns.
 */
const pinFields = [
  'has_pin_code',
  'pin_type',
  'pin_allowed_attempts',
  'pin_blocking_duration',
  'pin_unblock_at',
  'pin_enable_manual_unblock',
] as const;

export const pinResolvers: Resolvers = {
  User: Object.fromEntries(
    pinFields.map((name) => [
      name,
      (customer: Customer, _: unknown, { store }: Context) => describePin(store, customer)[name],
    ]),
  ),
  Mutation: {
    create_pin_code: (_, args, context) => createPin(args, context),
    validate_pin_code: (_, { input }, context) =>
      enterPin(context.store, callerOf(context), context.session, input?.pin_code ?? ''),
    update_pin_code: (_, args, context) => updatePin(args, context),
    reset_pin_code: (_, args, context) => resetPin(args, context),
  },
};
