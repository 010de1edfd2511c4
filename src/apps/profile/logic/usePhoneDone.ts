import { updateIsUpdatePhoneFromHome } from '@/apps/home-tab-bar/state';
import { useVerifyPincodeSuccess } from '@/core/session';
import { store } from '@/core/state';

/** An update that the home asked for ends there; tells whether this was one. */
export const usePhoneDone = () => {
  const enterHome = useVerifyPincodeSuccess();
  return () => {
    if (!store.getState().home.isUpdatePhoneFromHome) return false;
    store.dispatch(updateIsUpdatePhoneFromHome(false));
    void enterHome();
    return true;
  };
};
