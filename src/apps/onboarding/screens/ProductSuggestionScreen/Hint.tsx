import { LightbulbOnIcon } from '@/assets/icons/LightbulbOnIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, CloseButton, HStack, SCREEN_PADDING_HORIZONTAL, Text } from '@/libs/ui';

/** Tells whoever hasn't moved the cards yet that there are more of them. */
export const Hint = ({ onClose, testIDScreen }: { onClose: () => void; testIDScreen: string }) => {
  const { t } = useTranslation();
  return (
    <Box position="absolute" bottom={40} left={SCREEN_PADDING_HORIZONTAL} right={SCREEN_PADDING_HORIZONTAL}>
      <HStack gap={12} padding={16} borderRadius={16} backgroundColor={themeColors.primary100}>
        <LightbulbOnIcon width={24} height={24} fill={themeColors.iconInButton} />
        <Text flex={1} color={themeColors.iconInButton}>
          {t('product_suggestion.warning')}
        </Text>
        <CloseButton
          color={themeColors.iconInButton}
          onPress={onClose}
          testID={`${testIDScreen}.hint_close.touch_area`}
        />
      </HStack>
      <Box
        alignSelf="center"
        width={16}
        height={16}
        marginTop={-8}
        backgroundColor={themeColors.primary100}
        style={{ transform: [{ rotate: '45deg' }] }}
      />
    </Box>
  );
};
