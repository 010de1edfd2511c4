import { useRef, type ComponentRef } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAspectRatio } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import {
  Box,
  Button,
  getHeight,
  Image,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ToTopButton,
} from '@/libs/ui';
import { GiftCover, roomForCover } from '../../components/GiftCover';

const ID = 'gift_guide_screen';
const GUIDE = fromCDN('static/mavelo-apps-v2/gift/gift_guide.png');
const HEIGHT = getHeight(100);
/** Keeps the last button clear of the one that leads back to the top. */
const UNDER_BUTTON = 96;

/** How gifts work, on one long picture. */
export const GiftGuideScreen = () => {
  const { t } = useTranslation();
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const aspectRatio = useAspectRatio(GUIDE);
  const { top } = useSafeAreaInsets();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <GiftCover />
      <NavigationBar
        transparent
        shadow={false}
        title={t('gifting_home.title')}
        color={themeColors.white}
        testIDScreen={ID}
      />
      <ScrollView
        ref={scroll}
        overScrollMode="never"
        contentContainerStyle={{
          paddingTop: roomForCover(top),
          paddingBottom: 24,
        }}
      >
        <Box
          minHeight={HEIGHT}
          borderTopLeftRadius={24}
          borderTopRightRadius={24}
          overflow="hidden"
          backgroundColor={themeColors.background700}
        >
          {aspectRatio ? <Image source={{ uri: GUIDE }} width="100%" aspectRatio={aspectRatio} /> : null}
          <Button
            margin={SCREEN_PADDING_HORIZONTAL}
            marginBottom={UNDER_BUTTON}
            label={t('gift_product_intro.start')}
            accessibilityLabel="start_gifting"
            testIDScreen={ID}
            onPress={() => navigate('GiftProductIntroScreen')}
          />
        </Box>
      </ScrollView>
      <ToTopButton scroll={scroll} testIDScreen={ID} />
    </Box>
  );
};
