import { useFocusEffect } from '@react-navigation/native';
import { PlayIcon } from 'phosphor-react-native/src/icons/Play';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BankTransferThumbnail } from '@/assets/images/BankTransferThumbnail';
import { Video, type VideoRef } from '@/platform/video';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { t, useTranslation } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';
import { showError } from '@/core/toast';
import { Box, Image, TouchArea, WSubmitButton } from '@/libs/ui';
import { RoadScreen } from './RoadScreen';
import type { RoadScreenProps } from './roads';

interface GuideVideo {
  copy_info_guide_video_url: string;
  copy_info_guide_video_thumbnail_url: string;
}

/** Where the video waits to be played, in seconds. */
const START = 1;

const Still = ({ picture, onPlay }: { picture?: string; onPlay: () => void }) => (
  <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center">
    <Box style={StyleSheet.absoluteFill}>
      {picture ? (
        <Image source={{ uri: picture }} width="100%" height="100%" resizeMode="stretch" />
      ) : (
        <BankTransferThumbnail />
      )}
    </Box>
    <Box style={StyleSheet.absoluteFill} backgroundColor={colorSet.black30} />
    <TouchArea
      testID="play"
      label="play"
      spokenLabel={t('common.play')}
      width={64}
      height={64}
      borderRadius={32}
      alignItems="center"
      justifyContent="center"
      backgroundColor={themeColors.primary100}
      onPress={onPlay}
    >
      <PlayIcon size={28} weight="fill" color={themeColors.iconInButton} />
    </TouchArea>
  </Box>
);

const Guide = ({ url, picture }: { url?: string; picture?: string }) => {
  const { t } = useTranslation();
  const video = useRef<VideoRef>(null);
  const [isPaused, setIsPaused] = useState(true);
  const [hasEnded, setHasEnded] = useState(false);
  useFocusEffect(useCallback(() => video.current?.seek(START), []));

  const tellFailure = () => {
    setIsPaused(true);
    showError(t('common.video_not_available'));
  };
  const play = () => {
    if (!url) return tellFailure();
    if (hasEnded) video.current?.seek(0);
    setHasEnded(false);
    setIsPaused(false);
  };
  const end = () => {
    setHasEnded(true);
    setIsPaused(true);
  };
  return (
    <Box width="80%" aspectRatio={3 / 4} alignSelf="center" borderRadius={24} overflow="hidden">
      {url ? (
        <Video
          ref={video}
          uri={url}
          paused={isPaused}
          onEnd={end}
          onError={tellFailure}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      {isPaused ? (
        <Still picture={picture} onPlay={play} />
      ) : (
        <TouchArea
          testID="pause"
          label="pause"
          spokenLabel={t('common.pause')}
          isWithoutFeedback
          style={StyleSheet.absoluteFill}
          onPress={() => setIsPaused(true)}
        />
      )}
    </Box>
  );
};

/** Shows in a video how the details of a transfer get into a banking app. */
export const OnboardingSACopyInfoGuideScreen = ({
  navigation,
  route: { params },
}: RoadScreenProps<'OnboardingSACopyInfoGuideScreen'>) => {
  const { t } = useTranslation();
  const { data } = useSubscriberDocument<GuideVideo>(DocumentPath.config_onboarding);
  return (
    <RoadScreen
      step={0}
      title={t('onboarding_sa_payment_detail.pick_bank.guide_to_copy_info')}
      footer={
        <WSubmitButton
          label={t('common.continue')}
          accessibilityLabel="continue"
          tapId="continue"
          onPress={() => navigation.navigate('OnboardingSAPickBankScreen', params)}
        />
      }
    >
      <Guide url={data.copy_info_guide_video_url} picture={data.copy_info_guide_video_thumbnail_url} />
    </RoadScreen>
  );
};
