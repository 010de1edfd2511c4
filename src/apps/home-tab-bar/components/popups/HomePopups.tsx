import { saveAppSetting, useAppDispatch, useAppSelector } from '@/core/state';
import { ForceSignNewContractPopup } from './ForceSignNewContractPopup';
import { FRSTurnOffModal } from './FRSTurnOffModal';
import { SCLendingIntroPopup } from './SCLendingIntroPopup';
import { useNewContract } from './useNewContract';
import { useTurnOffNotice } from './useTurnOffNotice';

/** Who may open an account at the savings partner is told of it once. */
const usePartnerIntroduction = () => {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(
    ({ savingKafiPartner, appSetting }) =>
      !savingKafiPartner.hiddenFeatureFlag &&
      !savingKafiPartner.kafiAccount?.id &&
      !appSetting.seenNewFeatureIntroBanner,
  );
  return { isVisible, onClose: () => dispatch(saveAppSetting({ seenNewFeatureIntroBanner: true })) };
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
