import { useStartChat } from '@/core/support-chat';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { CloseButton, Box, Button, Modal, RichText, Text, WLink } from '@/libs/ui';

interface UpdateBankWarnModalProps {
  isVisible: boolean;
  onChangeIsVisible?: (isVisible: boolean) => void;
  closeModal: () => void;
  /** Keeps the account at a bank that gets no withdrawals. */
  handleDoneUpdate: () => void;
  isSending: boolean;
  /** Why the account was not taken. */
  type: string;
  accountHolderName: string;
}

const NOT_VALID = {
  title: 'update_bank.not_valid',
  message: 'update_bank.not_support_content',
  button: 'update_bank.retry',
} satisfies Record<string, TextKey>;

const TEXTS: Record<string, Record<keyof typeof NOT_VALID, TextKey>> = {
  account_holder_name_invalid: {
    title: 'update_bank.account_holder_name_invalid',
    message: 'update_bank.account_holder_name_invalid_content',
    button: 'update_bank.check_account_holder_name',
  },
  unsupported: { ...NOT_VALID, title: 'update_bank.not_support' },
  limitBreak: {
    title: 'update_bank.limit_break',
    message: 'update_bank.limit_break_content',
    button: 'update_bank.contact',
  },
  duplicate: { ...NOT_VALID, message: 'update_bank.not_valid_content' },
  verifyFail: { ...NOT_VALID, message: 'update_bank.not_verified' },
};

/** The chat opens when the dialog has left. */
const CLOSING = 500;

/** Says why the bank account was not taken, and what can be done about it. */
export const UpdateBankWarnModal = (props: UpdateBankWarnModalProps) => {
  const { isVisible, onChangeIsVisible, closeModal, handleDoneUpdate, isSending } = props;
  const { type, accountHolderName } = props;
  const { t } = useTranslation();
  const startChat = useStartChat();
  const texts = TEXTS[type] ?? NOT_VALID;
  const align = type === 'account_holder_name_invalid' ? 'left' : 'center';

  const proceed = () => {
    closeModal();
    if (type === 'limitBreak') setTimeout(() => void startChat(), CLOSING);
  };
  const second = {
    unsupported: { label: t('update_bank.continue'), onPress: handleDoneUpdate, disabled: isSending },
    limitBreak: { label: t('update_bank.nope'), onPress: closeModal },
  }[type];

  return (
    <Modal
      isVisible={isVisible}
      onChangeIsVisible={onChangeIsVisible}
      onBackButtonPress={closeModal}
      animationIn="fadeIn"
      animationOut="fadeOut"
    >
      <Box padding={20} borderRadius={16} backgroundColor={themeColors.popupBackground}>
        <Box flexDirection="row" alignItems="flex-start" gap={12}>
          <Text bold size={18} lineHeight={26} flex={1} textAlign={align}>
            {t(texts.title)}
          </Text>
          <CloseButton testID="close_modal" onPress={closeModal} color={themeColors.text60} />
        </Box>
        <RichText
          marginTop={12}
          marginBottom={24}
          textAlign={align}
          color={themeColors.text80}
          text={t(texts.message, { accountHolderName })}
        />
        <Button label={t(texts.button)} accessibilityLabel="proceed" onPress={proceed} />
        {second ? (
          <WLink alignSelf="center" marginTop={16} accessibilityLabel="dismiss_modal" {...second} />
        ) : null}
      </Box>
    </Modal>
  );
};
