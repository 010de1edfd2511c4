import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { generateTestProps } from '@/core/utils';
import { Box, Button, Modal, Text, WLink } from '@/libs/ui';

interface ContractConfirmModalProps {
  isVisible: boolean;
  onChangeIsVisible?: (isVisible: boolean) => void;
  closeModal: () => void;
  onPress: () => void;
  testIDScreen: string;
}

/** The last question before the code is sent. */
export const ContractConfirmModal = ({
  isVisible,
  onChangeIsVisible,
  closeModal,
  onPress,
  testIDScreen,
}: ContractConfirmModalProps) => {
  const { t } = useTranslation();
  const id = `${testIDScreen}.contract_confirm`;
  return (
    <Modal
      isVisible={isVisible}
      onChangeIsVisible={onChangeIsVisible}
      onBackButtonPress={closeModal}
      animationIn="fadeIn"
      animationOut="fadeOut"
      testID={`${id}_modal.modal`}
    >
      <Box
        {...generateTestProps(`${id}_modal_container.box`)}
        padding={20}
        borderRadius={16}
        backgroundColor={themeColors.popupBackground}
      >
        <Text bold size={18} lineHeight={26} textAlign="center" testID={`${id}_modal_title.text`}>
          {t('contract.modal_title')}
        </Text>
        <Text
          marginTop={12}
          marginBottom={20}
          textAlign="center"
          color={themeColors.text80}
          testID={`${id}_modal_content.text`}
        >
          {t('contract.modal_content')}
        </Text>
        <Button label={t('contract.accept')} accessibilityLabel="sign_contract" onPress={onPress} />
        <Box {...generateTestProps(`${id}_skip_container.box`)} alignItems="center" marginTop={16}>
          <WLink label={t('contract.skip')} testID="cancel_modal" onPress={closeModal} />
        </Box>
      </Box>
    </Modal>
  );
};
