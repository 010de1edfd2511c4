import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBack } from '@/core/navigation';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box, CloseButton, getHeight, Image } from '@/libs/ui';

/** A picture over the top quarter of the screen, with the cross that closes it. */
export const PictureHeader = ({ picture, testIDScreen }: { picture: string; testIDScreen: string }) => {
  const { top } = useSafeAreaInsets();
  return (
    <Box
      height={getHeight(25)}
      borderBottomLeftRadius={24}
      borderBottomRightRadius={24}
      overflow="hidden"
      backgroundColor={themeColors.surfacePrimary}
    >
      <Image
        source={{ uri: fromCDN(`static/mavelo-apps-v2/ai/${picture}`) }}
        width="100%"
        height="100%"
        resizeMode="cover"
      />
      <CloseButton
        position="absolute"
        top={top + 12}
        right={16}
        padding={10}
        borderRadius={20}
        backgroundColor={themeColors.background700}
        tapId="close"
        testID={`${testIDScreen}.close.touch_area`}
        onPress={goBack}
      />
    </Box>
  );
};
