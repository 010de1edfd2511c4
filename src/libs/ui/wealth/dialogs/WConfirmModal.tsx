import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/texts';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { TouchArea } from '../../atoms/TouchArea';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { Modal, type ModalProps } from '../../molecules/Modal';
import { BlurLayer } from './BlurLayer';
import { DialogCard } from './DialogCard';

export interface WConfirmModalProps extends Omit<ModalProps, 'isVisible' | 'children'> {
  visible?: boolean;
  title?: string;
  content?: ReactNode;
  onDismiss?: () => void;
  /** The prominent answer, where it does more than to hide the question. */
  onDecline?: () => void;
  onAgree?: () => void;
  leftLabel?: string;
  rightLabel?: string;
  /** Of the agreeing button. */
  accessibilityLabel?: string;
}

/** A question over the blurred screen. Staying is the prominent answer; the owner hides the dialog. */
export const WConfirmModal = ({
  visible = false,
  title,
  content,
  onDismiss,
  onDecline = onDismiss,
  onAgree,
  leftLabel,
  rightLabel,
  accessibilityLabel = '',
  ...modal
}: WConfirmModalProps) => {
  const { t } = useTranslation();
  return (
    <Modal
      isVisible={visible}
      animationIn="fadeIn"
      animationOut="fadeOut"
      onBackButtonPress={onDismiss}
      containerStyle={styles.wholeScreen}
      {...modal}
    >
      <TouchArea
        accessibilityLabel="backdrop"
        label="backdrop"
        spokenLabel={t('common.close')}
        isWithoutFeedback
        style={StyleSheet.absoluteFill}
        onPress={onDismiss}
      >
        <BlurLayer />
      </TouchArea>
      <DialogCard title={title} content={content} marginHorizontal={SCREEN_PADDING_HORIZONTAL}>
        <Box flexDirection="row" gap={12}>
          <Button
            flex={1}
            label={leftLabel ?? t('modal_blur.back')}
            accessibilityLabel="back"
            onPress={onDecline}
          />
          <Button
            flex={1}
            variation="secondary"
            label={rightLabel ?? t('modal_blur.agree')}
            accessibilityLabel={accessibilityLabel}
            onPress={onAgree}
          />
        </Box>
      </DialogCard>
    </Modal>
  );
};

const styles = StyleSheet.create({
  wholeScreen: { paddingTop: 0, paddingBottom: 0, paddingHorizontal: 0 },
});
