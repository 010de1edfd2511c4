import { useRef, useState, type ComponentRef } from 'react';
import { ScrollView } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, type SharedValue } from 'react-native-reanimated';
import { goBack, useRouteParams } from '@/core/navigation';
import { useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN, generateTestProps } from '@/core/utils';
import {
  Box,
  Image,
  NavigationBar,
  RichText,
  SCREEN_HEIGHT,
  SCREEN_PADDING_HORIZONTAL,
  SCREEN_WIDTH,
  Text,
  WSubmitButton,
} from '@/libs/ui';

export interface BankTransferInstructionScreenParams {
  /** "saving" shows a payment for savings, every other value one into a stock account. */
  variant?: string;
}

const ID = 'bank_transfer_instruction_screen';
const PAGES = [1, 2, 3] as const;
type PageNumber = (typeof PAGES)[number];

const PICTURE_HEIGHT = Math.min(400, SCREEN_HEIGHT * 0.48);
const DOT = 6;
const DOT_GAP = 8;

const Dots = ({ page }: { page: SharedValue<number> }) => {
  const motion = useAnimatedStyle(() => ({ transform: [{ translateX: page.get() * (DOT + DOT_GAP) }] }));
  const dot = { width: DOT, height: DOT, borderRadius: DOT / 2 };
  return (
    <Box position="absolute" top={PICTURE_HEIGHT + 24} alignSelf="center" flexDirection="row" gap={DOT_GAP}>
      {PAGES.map((number, index) => (
        <Box
          key={number}
          {...generateTestProps(`${ID}.instruction_dot_${index}.box`)}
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

interface PageProps {
  number: PageNumber;
  picture: string;
  onGoOn: () => void;
}

const Page = ({ number, picture, onGoOn }: PageProps) => {
  const { t } = useTranslation();
  return (
    <Box
      {...generateTestProps(`${ID}.instruction_container_${number - 1}.box`)}
      width={SCREEN_WIDTH}
      height="100%"
    >
      <Image source={{ uri: picture }} width="100%" height={PICTURE_HEIGHT} resizeMode="contain" />
      <Box flex={1} marginTop={24 + DOT + 24} paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        <Text bold size={20} lineHeight={28} textAlign="center" marginBottom={8}>
          {t(`bank_transfer.step_${number}`)}
        </Text>
        <ScrollView>
          <RichText
            text={`bank_transfer.instruction_${number}`}
            textAlign="center"
            color={themeColors.text80}
          />
        </ScrollView>
      </Box>
      <WSubmitButton
        label={t(number === PAGES.length ? 'common.understood' : 'common.continue')}
        accessibilityLabel="bank_transfer_instruction_next"
        testIDScreen={ID}
        onPress={onGoOn}
      />
    </Box>
  );
};

/** How to pay by bank transfer, in three pictures. */
export const BankTransferInstructionScreen = () => {
  const { variant = 'saving' } = useRouteParams('BankTransferInstructionScreen');
  const { t } = useTranslation();
  const isPremium = useIsPremium();
  const pager = useRef<ComponentRef<typeof ScrollView>>(null);
  const page = useSharedValue(0);
  // The pictures may have been drawn anew since the last visit.
  const [version] = useState(() => new Date().toISOString());
  const pictureOf = (number: PageNumber) => {
    const name = `bank_transfer_instruction_${variant === 'saving' ? 'saving' : 'stock'}_${number}`;
    const look = isPremium ? '-premium' : '';
    return fromCDN(`static/mavelo-apps-v2/bank-instructions/${name}${look}.png?v=${version}`);
  };
  const goOn = (number: PageNumber) => {
    if (number === PAGES.length) goBack();
    else pager.current?.scrollTo({ x: number * SCREEN_WIDTH });
  };
  return (
    <Box
      {...generateTestProps(`${ID}.screen_wrapper.box`)}
      flex={1}
      backgroundColor={themeColors.background700}
    >
      <NavigationBar title={t('bank_transfer.transfer_instruction')} testIDScreen={ID} />
      <Box flex={1}>
        <ScrollView
          ref={pager}
          {...generateTestProps(`${ID}.container.scroll_view`)}
          horizontal
          pagingEnabled
          bounces={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={{ height: '100%' }}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => page.set(nativeEvent.contentOffset.x / SCREEN_WIDTH)}
        >
          {PAGES.map((number) => (
            <Page key={number} number={number} picture={pictureOf(number)} onGoOn={() => goOn(number)} />
          ))}
        </ScrollView>
        <Dots page={page} />
      </Box>
    </Box>
  );
};
