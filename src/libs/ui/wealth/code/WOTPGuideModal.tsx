import { Fragment } from 'react';
import { HeadsetIcon } from '@/assets/icons/HeadsetIcon';
import { useStartChat } from '@/core/support-chat';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { ScrollView } from '../../atoms/ScrollView';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { Modal, type ModalProps } from '../../molecules/Modal';
import { Collapsible } from '../../templates/Collapsible';

export interface WOTPGuideModalProps extends Omit<ModalProps, 'children'> {
  onClose: () => void;
  testIDScreen?: string;
}

const REASONS = [1, 2, 3, 4, 5, 6, 7] as const;

const Reasons = ({ testIDScreen }: { testIDScreen: string }) => {
  const { t } = useTranslation();
  return REASONS.map((reason, position) => (
    <Fragment key={reason}>
      {position ? <Box height={1} marginTop={16} backgroundColor={themeColors.borderBottomTabBar} /> : null}
      <Collapsible
        title={t(`otp_guide_modal.reason_${reason}_title`)}
        content={t(`otp_guide_modal.reason_${reason}_content`)}
        accessibilityLabel={`reason_${reason}`}
        testIDScreen={testIDScreen}
      />
    </Fragment>
  ));
};

const SupportBox = ({ onClose }: { onClose: () => void }) => {
  const { t } = useTranslation();
  const startChat = useStartChat();
  const contact = () => {
    onClose();
    // The chat opens over the screen once this panel has left it.
    setTimeout(() => startChat(), 500);
  };
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      marginVertical={24}
      padding={16}
      borderRadius={12}
      backgroundColor={themeColors.bottomSheetCard}
    >
      <HeadsetIcon width={32} height={32} color={themeColors.primary100} />
      <Box flex={1} marginLeft={12}>
        <Text>{t('otp_guide_modal.question')}</Text>
        <TouchArea accessibilityLabel="contact-mavelo" onPress={contact}>
          <Text semiBold color={themeColors.primary100}>{`${t('otp_guide_modal.contact_mavelo')} →`}</Text>
        </TouchArea>
      </Box>
    </Box>
  );
};

/** Why a code may not arrive, and the way to support. */
export const WOTPGuideModal = ({ onClose, testIDScreen = '', ...modal }: WOTPGuideModalProps) => {
  const { t } = useTranslation();
  return (
    <Modal onBackdropPress={onClose} onBackButtonPress={onClose} {...modal}>
      <Box flexShrink={1} borderRadius={16} backgroundColor={themeColors.popupBackground} overflow="hidden">
        <ScrollView contentContainerStyle={{ padding: 20 }}>
          <Text bold size={18} lineHeight={26}>
            {t('otp_guide_modal.title')}
          </Text>
          <Reasons testIDScreen={testIDScreen} />
          <SupportBox onClose={onClose} />
          <Button
            label={t('otp_guide_modal.understood')}
            accessibilityLabel="understood"
            testIDScreen={testIDScreen}
            onPress={onClose}
          />
        </ScrollView>
      </Box>
    </Modal>
  );
};
