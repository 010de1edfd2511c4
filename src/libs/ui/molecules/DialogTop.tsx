import { XIcon } from 'phosphor-react-native/src/icons/X';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { CircleButton } from '../atoms/CircleButton';
import { Text } from '../atoms/Text';
import { HStack } from './HStack';

const CROSS = 36;
const TITLE = 26;

interface CrossProps {
  onClose: () => void;
  /** The cross's name in the events of its taps. */
  closeId: string;
  closeTapId?: string;
}

const Cross = ({ onClose, closeId, closeTapId }: CrossProps) => {
  const { t } = useTranslation();
  return (
    <CircleButton
      size={CROSS}
      spokenLabel={t('common.close')}
      tapId={closeTapId}
      testID={closeId}
      onPress={onClose}
    >
      <XIcon size={20} color={themeColors.text100} />
    </CircleButton>
  );
};

/** In the upper corner of a card that begins with a picture: the title below has the whole width. */
export const CornerCross = (cross: CrossProps) => (
  <Box position="absolute" top={12} right={12}>
    <Cross {...cross} />
  </Box>
);

interface DialogTopProps {
  /** Stands before the title. */
  icon?: ReactNode;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  titleTestID?: string;
  isCentred?: boolean;
  onClose?: CrossProps['onClose'];
  closeId?: CrossProps['closeId'];
  closeTapId?: CrossProps['closeTapId'];
}

/** The title of a dialog or sheet, with a cross when it can be closed. */
export const DialogTop = (props: DialogTopProps) => {
  const { icon, title, titleStyle, titleTestID, isCentred, onClose, closeId = 'close', closeTapId } = props;
  return (
    <HStack gap={12} alignItems={onClose ? 'flex-start' : 'center'}>
      {isCentred && onClose ? <Box width={CROSS} /> : null}
      {icon}
      <Text
        bold
        flex={1}
        size={18}
        lineHeight={TITLE}
        // The cross stands beside the first line.
        marginTop={onClose ? (CROSS - TITLE) / 2 : undefined}
        textAlign={isCentred ? 'center' : undefined}
        testID={titleTestID}
        style={titleStyle}
      >
        {title}
      </Text>
      {onClose && <Cross {...{ onClose, closeId, closeTapId }} />}
    </HStack>
  );
};
