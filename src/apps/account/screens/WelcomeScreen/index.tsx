import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { generateTestProps } from '@/core/utils';
import {
  Box,
  Button,
  Carousel,
  Image,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  WSubmitButton,
  ZLPLoginButton,
} from '@/libs/ui';

import { LanguageSelector } from './LanguageSelector';
import { useWelcome } from './useWelcome';

const ID = 'welcome_screen';
const SLIDES = [1, 2, 3] as const;
const PICTURE_RATIO = 780 / 640;

interface SlideProps {
  number: (typeof SLIDES)[number];
  picture: string | undefined;
}

const Slide = ({ number, picture }: SlideProps) => {
  const { t } = useTranslation();
  const { width, height } = useWindowDimensions();
  return (
    <Box flex={1} justifyContent="center">
      <Box width={width} height={Math.min(width / PICTURE_RATIO, height * 0.42)}>
        {picture ? <Image source={{ uri: picture }} resizeMode="contain" style={styles.picture} /> : null}
      </Box>
      <Box paddingHorizontal={32} marginTop={32}>
        <Text bold size={24} lineHeight={32} textAlign="center">
          {t(`welcome.wc_${number}_title`)}
        </Text>
        <Text size={16} lineHeight={24} textAlign="center" marginTop={12} color={themeColors.text70}>
          {t(`welcome.wc_${number}_des`)}
        </Text>
      </Box>
    </Box>
  );
};

type Welcome = ReturnType<typeof useWelcome>;

const WaysIn = ({ signIn, signUp, isWalletOffered, openWallet }: Welcome) => {
  const { t } = useTranslation();
  return (
    <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingVertical={12}>
      <Box flexDirection="row" justifyContent="center" gap={12}>
        <Button
          flex={1}
          variation="secondary"
          label={t('welcome.sign_in')}
          accessibilityLabel="log-in"
          testIDScreen={ID}
          onPress={signIn}
        />
        <Button
          flex={1}
          label={t('welcome.short_sign_up')}
          accessibilityLabel="sign-up"
          testIDScreen={ID}
          onPress={signUp}
        />
      </Box>
      {isWalletOffered ? <ZLPLoginButton onPress={openWallet} /> : null}
    </Box>
  );
};

export const WelcomeScreen = () => {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const welcome = useWelcome();
  const { pager, autoplay, onIndexChanged, turn } = welcome.slides;

  return (
    <Box
      {...generateTestProps(`${ID}.screen_container.safe_area_view`)}
      flex={1}
      paddingBottom={bottom}
      backgroundColor={themeColors.white}
    >
      <Carousel
        ref={pager}
        loop={false}
        autoplay={autoplay}
        autoplayInterval={3000}
        onIndexChanged={onIndexChanged}
        style={styles.pager}
        dotStyle={[styles.dot, { backgroundColor: themeColors.primary10 }]}
        activeDotStyle={[styles.activeDot, { backgroundColor: themeColors.primary100 }]}
        testIDScreen={ID}
      >
        {SLIDES.map((number, index) => (
          <Slide key={number} number={number} picture={welcome.pictures[index]} />
        ))}
      </Carousel>
      {turn ? (
        <WSubmitButton
          safeBottom={false}
          label={t('common.continue')}
          accessibilityLabel="continue"
          testIDScreen={ID}
          onPress={turn}
        />
      ) : (
        <WaysIn {...welcome} />
      )}
      <LanguageSelector position="absolute" top={top} right={0} />
    </Box>
  );
};

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  pager: { flex: 1, paddingBottom: 16 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  activeDot: { width: 24, height: 8, borderRadius: 4 },
});
