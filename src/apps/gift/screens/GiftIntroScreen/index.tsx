import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GiftIntro } from '@/assets/images/GiftIntro';
import { GiftIntro1 } from '@/assets/icons/GiftIntro1';
import { GiftIntro2 } from '@/assets/icons/GiftIntro2';
import { GiftIntro3 } from '@/assets/icons/GiftIntro3';
import { navigate, replaceSteps } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  CloseCircle,
  Box,
  Button,
  getWidth,
  NavigationBar,
  SCREEN_HEIGHT,
  SCREEN_PADDING_HORIZONTAL,
  Text,
} from '@/libs/ui';

const ID = 'gift_intro_screen';

const LINES = [
  [GiftIntro1, 'gift_intro.box_line_1'],
  [GiftIntro2, 'gift_intro.box_line_2'],
  [GiftIntro3, 'gift_intro.box_line_3'],
] as const;

/** What gifts are, once on each phone. */
export const GiftIntroScreen = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <Box flex={1}>
      <GiftIntro
        width={getWidth(100)}
        height={SCREEN_HEIGHT}
        preserveAspectRatio="xMidYMid slice"
        style={StyleSheet.absoluteFill}
      />
      <NavigationBar
        transparent
        left={null}
        right={
          <CloseCircle
            isLight
            onPress={() => replaceSteps(['GiftIntroScreen'], 'GiftHomeScreen')}
            testIDScreen={ID}
          />
        }
        testIDScreen={ID}
      />
      <Box flex={1} justifyContent="center" paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        <Box padding={20} gap={16} borderRadius={24} backgroundColor={themeColors.background700}>
          <Text bold size={20} lineHeight={28} textAlign="center">
            {t('gift_intro.box_title')}
          </Text>
          {LINES.map(([Picture, text]) => (
            <Box key={text} flexDirection="row" alignItems="center" gap={16}>
              <Picture width={64} height={64} />
              <Text flex={1} size={16} lineHeight={24}>
                {t(text)}
              </Text>
            </Box>
          ))}
        </Box>
      </Box>
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingBottom={bottom + 16}>
        <Button
          label={t('gift_intro.submit')}
          accessibilityLabel="start_gifting"
          testIDScreen={ID}
          onPress={() => navigate('GiftPickThemeScreen')}
        />
      </Box>
    </Box>
  );
};
