import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { Modal } from '../../molecules/Modal';
import { WButton } from '../controls/WButton';
import { repeatKyc } from './openKyc';

export interface WUpdateKycModalProps {
  isVisible: boolean;
  /** Hides the modal. */
  onCloseModal: () => void;
  onChangeIsVisible?: (isVisible: boolean) => void;
}

/** The modal needs this long to leave the screen, in ms. */
const WAY_OUT = 300;

/** Stands in a money action's place while the customer must prove their identity again. */
export const WUpdateKycModal = ({ isVisible, onCloseModal, onChangeIsVisible }: WUpdateKycModalProps) => {
  const { t } = useTranslation();
  const reason = useAppSelector((state) => state.kyc.needReKyc?.reason);
  const update = () => {
    onCloseModal();
    setTimeout(() => repeatKyc(reason), WAY_OUT);
  };
  return (
    <Modal
      isVisible={isVisible}
      onChangeIsVisible={onChangeIsVisible}
      onBackdropPress={onCloseModal}
      onBackButtonPress={onCloseModal}
    >
      <Box padding={24} borderRadius={16} backgroundColor={themeColors.popupBackground}>
        <Text bold size={18} lineHeight={26} textAlign="center">
          {t('kyc.update_kyc.modal_title')}
        </Text>
        <Text marginTop={12} marginBottom={24} textAlign="center" color={themeColors.text80}>
          {t('kyc.update_kyc.modal_description')}
        </Text>
        <WButton
          minHeight={46}
          label={t('kyc.update_kyc.modal_cta')}
          accessibilityLabel="update"
          onPress={update}
        />
      </Box>
    </Modal>
  );
};
