// A customer's account: its password, and its end.
import { isSending } from '../bank/transfers.ts';
import { forgetMember } from '../community/forum.ts';
import { forgetPhoneBook } from '../contacts/index.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { forgetBank } from '../fund-partner/records.ts';
import { groupsOf } from '../group-saving/groups.ts';
import { forgetCustomer, hasPassword, isPasswordOf, setPassword } from '../identity/accounts.ts';
import { rememberCard } from '../identity/former.ts';
import { forgetNamed } from '../identity/lookUps.ts';
import { endSession } from '../identity/sessions.ts';
import { forgetCheck } from '../kyc/records.ts';
import { forgetPayeeAccounts } from '../stocks/partner-money/bankAccounts.ts';
import { forgetApplication } from '../stocks/trading/brokerApplications.ts';
import { forgetFiles } from '../uploads/index.ts';
import { forgetFeedback } from './feedback.ts';

/**
 * Both null and a left-out field are allowed here. updatePassword compares the new password with
 * its repetition as they come, and turns a missing old or new one into an empty string only when
 * it hands it on.
 */
interface PasswordChange {
  old_password?: string | null;
  new_password?: string | null;
  confirm_password?: string | null;
}

/** Whoever signed up with a code has no password to name: the recovery gives them their first one. */
export const updatePassword = (store: Store, customer: Customer, change: PasswordChange) => {
  if (!hasPassword(store, customer)) refuse('password_not_set');
  // Checked before the new password is looked at, so with a wrong current one the customer hears
  // of that first, even if the two new ones differ as well.
  if (!isPasswordOf(store, customer, change.old_password ?? '', 'the customer'))
    refuse('current_password_wrong');
  // A strict comparison of the raw values: null beside a left-out field counts as a mismatch,
  // while leaving out both passes on to setPassword.
  if (change.new_password !== change.confirm_password) refuse('password_not_match');
  // Rules for a good password are applied in here: 'short' comes back as password_too_short,
  // though nothing above looks at the length.
  setPassword(store, customer, change.new_password ?? '');
  return { id: customer.id };
};

/** Nobody's account ends while they have money here or on its way, or owe some. */
export const deactivate = (store: Store, customer: Customer) => {
  // This has to stay ahead of the first forget call. refuse throws, so a customer who may not
  // leave yet has lost nothing.
  if (!store.isSettled(customer.id) || isSending(store, customer)) refuse('account_holds_money');
  forgetApplication(store, customer.id);
  forgetPayeeAccounts(store, customer.id);
  forgetBank(store, customer.id);
  forgetMember(store, customer.id);
  forgetFeedback(store, customer.id);
  // The callback spares files: a picture that is some group's image stays readable for the group
  // after the customer who uploaded it has gone.
  forgetFiles(store, customer.id, (path) => groupsOf(store).some(({ image }) => image === path));
  // The card has to be remembered while the customer still has it, because forgetCustomer empties
  // the same object. A later account with this card is recognised by what is kept here.
  rememberCard(store, customer);
  forgetCustomer(store, customer);
  forgetPhoneBook(store, customer.id);
  forgetNamed(store, customer.id);
  forgetCheck(store, customer.id);
  endSession(store, customer.id);
  return { id: customer.id };
};
