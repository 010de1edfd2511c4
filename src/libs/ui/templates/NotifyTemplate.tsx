import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { useState } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { Button } from '../atoms/Button';
import { Image } from '../atoms/Image';
import { Text } from '../atoms/Text';
import { ModalPanel } from '../molecules/ModalPanel';
import { RichText } from '../molecules/RichText';

export interface NotifyTemplateProps {
  /** Shown as it is. */
  title?: string;
  /** Texts or their keys; what they enclose in `<bold>` tags is drawn bold. */
  descriptions?: readonly string[];
  /** A picture's address. */
  banner: string;
  /** A text's key. */
  ctaLabel?: string;
  onPressCTA?: () => void;
}

const Point = ({ text }: { text: string }) => (
  <Box flexDirection="row" alignItems="flex-start" marginTop={8}>
    <CheckCircleIcon size={18} color={themeColors.positive100} style={{ marginTop: 2 }} />
    <RichText text={text} color={themeColors.text80} flex={1} marginLeft={8} />
  </Box>
);

/** A notice that shows once, until its button is pressed. */
export const NotifyTemplate = (props: NotifyTemplateProps) => {
  const { title, descriptions = [], banner, ctaLabel, onPressCTA } = props;
  const { tx } = useTranslation();
  const [isVisible, setIsVisible] = useState(true);
  const close = () => {
    onPressCTA?.();
    setIsVisible(false);
  };
  return (
    <ModalPanel
      isVisible={isVisible}
      animationIn="fadeIn"
      animationOut="fadeOut"
      backdropOpacity={0.4}
      hideModalContentWhileAnimating
      style={{ paddingHorizontal: 24 }}
    >
      <Box backgroundColor={themeColors.popupBackground} borderRadius={16} padding={16}>
        <Image
          source={{ uri: banner }}
          useFastImage
          width="100%"
          aspectRatio={16 / 9}
          borderTopLeftRadius={8}
          borderTopRightRadius={8}
          backgroundColor={themeColors.mono20}
        />
        {title ? (
          <Text bold size={18} lineHeight={26} marginTop={12}>
            {title}
          </Text>
        ) : null}
        {descriptions.map((text, index) => (
          <Point key={text + index} text={text} />
        ))}
        <Button
          accessibilityLabel="sign-new-contract"
          label={tx(ctaLabel || 'common.understood')}
          marginTop={16}
          onPress={close}
        />
      </Box>
    </ModalPanel>
  );
};
