import type { ReactNode, Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import {
  CloseButton,
  BottomSheet,
  Box,
  Carousel,
  Image,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  type BottomSheetRef,
} from '@/libs/ui';

export interface Slide {
  /** On the static-file server. */
  picture: string;
  title: string;
  description: string;
}

interface SlidesSheetProps {
  ref: Ref<BottomSheetRef>;
  title: string;
  slides: Slide[];
  onClose: () => void;
  closeLabel: string;
  /** Below the slides. */
  children?: ReactNode;
}

const SlidePage = ({ picture, title, description }: Slide) => (
  <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} alignItems="center">
    <Image source={{ uri: fromCDN(picture) }} width={240} height={240} resizeMode="contain" />
    <Text bold size={18} lineHeight={26} textAlign="center" marginTop={24}>
      {title}
    </Text>
    <Text textAlign="center" marginTop={8} color={themeColors.text70}>
      {description}
    </Text>
  </Box>
);

/** A short explanation in pictures. */
export const SlidesSheet = ({ ref, title, slides, onClose, closeLabel, children }: SlidesSheetProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet ref={ref}>
      <Box paddingBottom={bottom + 24}>
        <Box
          flexDirection="row"
          alignItems="center"
          paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
          paddingVertical={12}
        >
          <Text bold size={16} lineHeight={24} flex={1}>
            {title}
          </Text>
          <CloseButton testID={closeLabel} onPress={onClose} />
        </Box>
        <Carousel loop={false} autoplay={false}>
          {slides.map((slide) => (
            <SlidePage key={slide.title} {...slide} />
          ))}
        </Carousel>
        {children}
      </Box>
    </BottomSheet>
  );
};
