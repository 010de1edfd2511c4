import { XIcon } from 'phosphor-react-native/src/icons/X';
import type { StyleProp, TextStyle } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { CircleButton } from '../../atoms/CircleButton';
import { Text } from '../../atoms/Text';
import { HStack } from '../../molecules/HStack';

interface DialogTopProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  onClose?: () => void;
  /** The cross's name in the events of its taps. */
  closeId?: string;
}

/** The title of a dialog or sheet, with a cross when it can be closed. */
export const DialogTop = ({ title, titleStyle, onClose, closeId = 'close' }: DialogTopProps) => {
  const { t } = useTranslation();
  return (
    <HStack gap={12}>
      <Text bold flex={1} size={18} lineHeight={26} style={titleStyle}>
        {title}
      </Text>
      {onClose && (
        <CircleButton
          size={36}
          spokenLabel={t('common.close')}
          accessibilityLabel={closeId}
          onPress={onClose}
        >
          <XIcon size={20} color={themeColors.text100} />
        </CircleButton>
      )}
    </HStack>
  );
};
