import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/texts';
import { TouchArea } from '../../atoms/TouchArea';
import { Dialog } from '../../molecules/Dialog';
import { BlurLayer } from './BlurLayer';

export interface WConfirmModalProps {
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
  /** The buttons' names in the events of their taps. */
  leftId?: string;
  rightId?: string;
}

/** A yes-or-no `Dialog` over the blurred screen. Staying is the prominent answer. */
export const WConfirmModal = (props: WConfirmModalProps) => {
  const { visible = false, title, content, leftLabel, rightLabel, accessibilityLabel = '' } = props;
  const { onDismiss, onDecline = onDismiss, onAgree, leftId, rightId } = props;
  const { t } = useTranslation();
  return (
    <Dialog
      isVisible={visible}
      isRow
      title={title}
      content={content}
      onClose={onDismiss}
      behind={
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
      }
      main={{
        label: leftLabel ?? t('modal_blur.back'),
        accessibilityLabel: 'back',
        tapId: leftId,
        onPress: onDecline,
      }}
      other={{
        label: rightLabel ?? t('modal_blur.agree'),
        accessibilityLabel,
        tapId: rightId,
        variation: 'secondary',
        onPress: onAgree,
      }}
    />
  );
};
