import { useTranslation, type TextKey } from '@/core/texts';
import { Button, TooltipPopup } from '@/libs/ui';

interface NoticeProps {
  visible: boolean;
  onClose: () => void;
  /** A text's key, or a text; `description` too. */
  title: string;
  description: string;
  button: TextKey;
  /** Of the button; closes unless given. */
  onPress?: () => void;
  /** The button's name in the events of its taps. */
  buttonId?: string;
}

/** A short notice with one thing to do about it. */
export const Notice = (props: NoticeProps) => {
  const { t } = useTranslation();
  const { visible, onClose, title, description, button, buttonId, onPress = onClose } = props;
  return (
    <TooltipPopup
      visible={visible}
      onClose={onClose}
      title={title}
      description={description}
      primaryCTA={
        <Button
          marginTop={24}
          marginBottom={8}
          label={t(button)}
          accessibilityLabel={button}
          tapId={buttonId}
          onPress={onPress}
        />
      }
    />
  );
};
