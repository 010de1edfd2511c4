import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { STPhoneIcon } from '@/assets/icons/STPhoneIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { HStack } from '../../molecules/HStack';
import { ModalPanel } from '../../molecules/ModalPanel';
import { RichText } from '../../molecules/RichText';
import { STButton } from '../STButton';
import { STText } from '../STText';

export interface STUnsuportedBottomSheetProps {
  visible: boolean;
  onModalButtonPress: () => void;
}

/** Tells that this phone cannot show the broker's pages. Only its button closes it. */
export const STUnsuportedBottomSheet = ({ visible, onModalButtonPress }: STUnsuportedBottomSheetProps) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const isApple = Platform.OS === 'ios';
  return (
    <ModalPanel isVisible={visible} style={{ justifyContent: 'flex-end' }}>
      <Box
        padding={24}
        paddingTop={12}
        paddingBottom={24 + bottom}
        borderTopLeftRadius={20}
        borderTopRightRadius={20}
        backgroundColor={themeColors.popupBackground}
      >
        <Box alignSelf="center" width={60} height={4} borderRadius={2} backgroundColor={themeColors.handle} />
        <HStack justifyContent="flex-start" gap={8} marginTop={20} marginBottom={12}>
          <STPhoneIcon color={themeColors.primary100} />
          <STText bold flex={1} size={16} lineHeight={24} color={themeColors.primary100}>
            {t(`stock.unsupported_bottom_sheet.${isApple ? 'ios_title' : 'android_title'}`)}
          </STText>
        </HStack>
        <STText>{t(`stock.unsupported_bottom_sheet.${isApple ? 'ios_desc' : 'android_desc'}`)}</STText>
        <RichText text="stock.unsupported_bottom_sheet.contact_mavelo" marginBottom={24} />
        <STButton
          title={t('stock.unsupported_bottom_sheet.understand_label')}
          accessibilityLabel="understand"
          onPress={onModalButtonPress}
        />
      </Box>
    </ModalPanel>
  );
};
