import { useIsFocused } from '@react-navigation/native';
import { saveAppSetting, useAppDispatch, useAppSelector, type RootState } from '@/core/state';
import { ForceSignNewContractPopup } from './ForceSignNewContractPopup';
import { FRSTurnOffModal } from './FRSTurnOffModal';
import { SCLendingIntroPopup } from './SCLendingIntroPopup';
import { useNewContract } from './useNewContract';
import { useTurnOffNotice } from './useTurnOffNotice';

/** Who knows the home by now, and is known to us: identity and phone are verified. */
const canStartAtPartner = ({ user, appSetting, savingKafiPartner: { kafiAccount } }: RootState) =>
  (user?.status === 'invested' || appSetting.isSeenWalkThrough) &&
  user?.kyc?.status === 'approved' &&
  !!user.verified_phone &&
  !!kafiAccount &&
  !kafiAccount.id;

/** Whoever can open an account at the savings partner within minutes is told of it once. */
const usePartnerIntroduction = () => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isLocked = useAppSelector(({ user, pinCode }) => !!user?.has_pin_code && pinCode.isLocked);
  const isDue = useAppSelector(
    (state) =>
      !state.savingKafiPartner.hiddenFeatureFlag &&
      !state.appSetting.seenNewFeatureIntroBanner &&
      canStartAtPartner(state),
  );
  return {
    isVisible: isDue && isFocused && !isLocked,
    onClose: () => dispatch(saveAppSetting({ seenNewFeatureIntroBanner: true })),
  };
};

/** What the home has to tell, the most urgent first and one at a time. */
export const HomePopups = () => {
  const contract = useNewContract();
  const turnOff = useTurnOffNotice();
  const partner = usePartnerIntroduction();
  const isQuiet = !contract.isVisible && !turnOff.isVisible;
  return (
    <>
      <ForceSignNewContractPopup {...contract} />
      <FRSTurnOffModal visible={turnOff.isVisible && !contract.isVisible} onClose={turnOff.onClose} />
      <SCLendingIntroPopup visible={partner.isVisible && isQuiet} onClose={partner.onClose} />
    </>
  );
};
