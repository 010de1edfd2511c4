import { useRef, useState, type ComponentRef } from 'react';
import { ScrollView } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, type SharedValue } from 'react-native-reanimated';
import { goBack } from '@/core/navigation';
import { useIsPremium } from '@/core/state';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN, generateTestProps } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { Text } from '../../atoms/Text';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { NavigationBar } from '../../molecules/NavigationBar';
import { RichText } from '../../molecules/RichText';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../sizing';
import { WSubmitButton } from '../controls/WSubmitButton';

interface InstructionPage {
  title: TextKey;
  text: TextKey;
}

export interface WInstructionPagesProps {
  title: string;
  /** On the static-file server; the page's number and the look follow. */
  pictures: string;
  /** What each page is called, and what it says. */
  pages: readonly [InstructionPage, InstructionPage, InstructionPage];
  testIDScreen: string;
}

const PAGES = [1, 2, 3];

const PICTURE_HEIGHT = Math.min(400, SCREEN_HEIGHT * 0.48);
const DOT = 6;
const DOT_GAP = 8;

const Dots = ({ page, id }: { page: SharedValue<number>; id: string }) => {
  const motion = useAnimatedStyle(() => ({ transform: [{ translateX: page.get() * (DOT + DOT_GAP) }] }));
  const dot = { width: DOT, height: DOT, borderRadius: DOT / 2 };
  return (
    <Box position="absolute" top={PICTURE_HEIGHT + 24} alignSelf="center" flexDirection="row" gap={DOT_GAP}>
      {PAGES.map((number, index) => (
        <Box
          key={number}
          {...generateTestProps(`${id}.instruction_dot_${index}.box`)}
          {...dot}
          backgroundColor={themeColors.primary20}
        />
      ))}
      <Animated.View
        style={[{ position: 'absolute', backgroundColor: themeColors.primary100 }, dot, motion]}
      />
    </Box>
  );
};

interface PageProps extends InstructionPage {
  number: number;
  picture: string;
  id: string;
  onGoOn: () => void;
}

const Page = ({ number, picture, title, text, id, onGoOn }: PageProps) => {
  const { t } = useTranslation();
  return (
    <Box
      {...generateTestProps(`${id}.instruction_container_${number - 1}.box`)}
      width={SCREEN_WIDTH}
      height="100%"
    >
      <Image source={{ uri: picture }} width="100%" height={PICTURE_HEIGHT} resizeMode="contain" />
      <Box flex={1} marginTop={24 + DOT + 24} paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        <Text bold size={20} lineHeight={28} textAlign="center" marginBottom={8}>
          {t(title)}
        </Text>
        <ScrollView>
          <RichText text={text} textAlign="center" color={themeColors.text80} />
        </ScrollView>
      </Box>
      <WSubmitButton
        label={t(number === PAGES.length ? 'common.understood' : 'common.continue')}
        accessibilityLabel="bank_transfer_instruction_next"
        testIDScreen={id}
        onPress={onGoOn}
      />
    </Box>
  );
};

/** How something is done elsewhere, in three pictures. */
export const WInstructionPages = ({ title, pictures, pages, testIDScreen: id }: WInstructionPagesProps) => {
  const isPremium = useIsPremium();
  const pager = useRef<ComponentRef<typeof ScrollView>>(null);
  const page = useSharedValue(0);
  // The pictures may have been drawn anew since the last visit.
  const [version] = useState(() => new Date().toISOString());
  const look = isPremium ? '-premium' : '';
  const goOn = (number: number) => {
    if (number === PAGES.length) goBack();
    else pager.current?.scrollTo({ x: number * SCREEN_WIDTH });
  };
  return (
    <Box
      {...generateTestProps(`${id}.screen_wrapper.box`)}
      flex={1}
      backgroundColor={themeColors.background700}
    >
      <NavigationBar title={title} testIDScreen={id} />
      <Box flex={1}>
        <ScrollView
          ref={pager}
          {...generateTestProps(`${id}.container.scroll_view`)}
          horizontal
          pagingEnabled
          bounces={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={{ height: '100%' }}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => page.set(nativeEvent.contentOffset.x / SCREEN_WIDTH)}
        >
          {pages.map((texts, index) => (
            <Page
              key={texts.title}
              {...texts}
              number={index + 1}
              picture={fromCDN(`${pictures}_${index + 1}${look}.png?v=${version}`)}
              id={id}
              onGoOn={() => goOn(index + 1)}
            />
          ))}
        </ScrollView>
        <Dots page={page} id={id} />
      </Box>
    </Box>
  );
};
