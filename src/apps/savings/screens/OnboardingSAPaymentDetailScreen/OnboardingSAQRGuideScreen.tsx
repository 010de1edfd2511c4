import { useRef, useState, type ComponentRef } from 'react';
import { ScrollView, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box, Image, SCREEN_WIDTH, WSubmitButton } from '@/libs/ui';
import { RoadScreen } from './RoadScreen';
import type { RoadScreenProps } from './roads';

const PICTURE_WIDTH = SCREEN_WIDTH * 0.65;
/** Both neighbours of a picture show at its sides. */
const MARGIN = (SCREEN_WIDTH - PICTURE_WIDTH) / 2;
const FIRST = 1;

const Dots = ({ count, current }: { count: number; current: number }) => (
  <Box flexDirection="row" justifyContent="center" gap={6} marginTop={16}>
    {Array.from({ length: count }, (_, index) => (
      <Box
        key={index}
        width={index === current ? 16 : 6}
        height={6}
        borderRadius={3}
        backgroundColor={index === current ? themeColors.primary100 : themeColors.text10}
      />
    ))}
  </Box>
);

const Pictures = ({ paths }: { paths: readonly string[] }) => {
  const track = useRef<ComponentRef<typeof ScrollView>>(null);
  const [current, setCurrent] = useState(0);
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setCurrent(Math.round(nativeEvent.contentOffset.x / PICTURE_WIDTH));
  return (
    <Box>
      <ScrollView
        ref={track}
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={PICTURE_WIDTH}
        decelerationRate="fast"
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingHorizontal: MARGIN }}
        onContentSizeChange={() => track.current?.scrollTo({ x: FIRST * PICTURE_WIDTH, animated: false })}
        onScroll={follow}
      >
        {paths.map((path) => (
          <Box key={path} width={PICTURE_WIDTH} alignItems="center">
            <Image
              source={{ uri: fromCDN(path) }}
              width="90%"
              aspectRatio={3 / 4}
              resizeMode="contain"
              borderRadius={16}
              useFastImage
            />
          </Box>
        ))}
      </ScrollView>
      <Dots count={paths.length} current={current} />
    </Box>
  );
};

export const OnboardingSAQRGuideScreen = ({
  navigation,
  route,
}: RoadScreenProps<'OnboardingSAQRGuideScreen'>) => {
  const { t } = useTranslation();
  const { data } = useSubscriberDocument<{ default: string[] }>(DocumentPath.configs_bank_qr_instruction);
  return (
    <RoadScreen
      step={0}
      title={t('onboarding_sa_payment_detail.qr.guide_to_download_qr_to_bank_app')}
      footer={
        <WSubmitButton
          label={t('common.continue')}
          accessibilityLabel="continue"
          tapId="continue"
          onPress={() => navigation.navigate('OnboardingSAQRCodeScreen', route.params)}
        />
      }
    >
      <Box flex={1} justifyContent="center">
        {data.default?.length ? <Pictures paths={data.default} /> : null}
      </Box>
    </RoadScreen>
  );
};
