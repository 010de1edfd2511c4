// Two ways through several screens, on which the first one says how the last one goes on.
import { navigate, noteScreen, type RouteName } from '../navigation';
import { t } from '../texts';
import { showWhile } from '../toast';

/** Opening the own account: whoever offers it says what happens when the customer agrees to its terms. */
class CreateFRSAccount {
  onAgree?: (agreed: { email: string }) => unknown;
  /** Whether the customer is still where the terms have led back to. */
  isHere = () => true;

  start({
    onAgree,
    fromScreen,
  }: {
    onAgree: (agreed: { email: string }) => unknown;
    /** A route, or a short name of what offers it: for the analytics. */
    fromScreen: string;
  }) {
    this.onAgree = onAgree;
    navigate('STFRSTAndC', { from_screen: fromScreen });
  }

  /** Once the terms are closed. Whoever shows by themselves that the account is being opened gives back no promise. */
  agree(agreed: { email: string }) {
    this.isHere = noteScreen();
    return showWhile(Promise.resolve(this.onAgree?.(agreed)), t('common.opening_account'), this.isHere);
  }
}
export const stockCreateFRSAccountFlow = new CreateFRSAccount();

/** Moving savings into the own account: its result leads back to where the customer began. */
class DepositFRSFromSaving {
  private fromScreen?: RouteName;

  start(fromScreen: RouteName) {
    this.fromScreen = fromScreen;
    navigate('STFRSDepositFromSaving');
  }

  getFromScreen() {
    return this.fromScreen;
  }
}
export const depositFRSFromSavingFlow = new DepositFRSFromSaving();
