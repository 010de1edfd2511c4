import type { ReactNode } from 'react';
import { useIsPremium } from '@/core/state';
import { Trans, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { ScrollView } from '../../atoms/ScrollView';
import { Text } from '../../atoms/Text';
import { ModalPanel } from '../../molecules/ModalPanel';

export interface WPolicyPopupProps {
  visible: boolean;
  onRequestClose: () => void;
  title: string;
  /** May mark stretches as `<bold>` and `<italic>`. */
  description: TextKey;
  buttonLabel: string;
  /** The rows of the table. */
  children: ReactNode;
}

/** Explains a rule in a table. */
export const WPolicyPopup = (props: WPolicyPopupProps) => {
  const { visible, onRequestClose, title, description, buttonLabel, children } = props;
  const isPremium = useIsPremium();
  const color = themeColors.text80;
  return (
    <ModalPanel
      isVisible={visible}
      animationIn="fadeIn"
      animationOut="fadeOut"
      hideModalContentWhileAnimating
      backdropOpacity={isPremium ? 0.9 : 0.2}
      onBackdropPress={onRequestClose}
      onBackButtonPress={onRequestClose}
      style={{ padding: 24, justifyContent: 'center' }}
    >
      <Box maxHeight={588} padding={23} borderRadius={16} backgroundColor={themeColors.popupBackground}>
        <Text bold size={18} lineHeight={26} textAlign="center">
          {title}
        </Text>
        <Text marginTop={8} marginBottom={16} textAlign="center" color={color}>
          <Trans
            i18nKey={description}
            components={{
              bold: <Text bold color={color} />,
              italic: <Text fontStyle="italic" color={color} />,
            }}
          />
        </Text>
        <ScrollView style={{ flexShrink: 1 }}>
          <Box borderWidth={1} borderRadius={8} borderColor={themeColors.primary40} overflow="hidden">
            {children}
          </Box>
        </ScrollView>
        <Button
          marginTop={16}
          label={buttonLabel}
          accessibilityLabel="on-press-close-change-policy-modal"
          onPress={onRequestClose}
        />
      </Box>
    </ModalPanel>
  );
};
