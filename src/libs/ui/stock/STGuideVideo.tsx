import { PlayIcon } from 'phosphor-react-native/src/icons/Play';
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { STCloseIcon } from '@/assets/icons/STCloseIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { CircleButton } from '../atoms/CircleButton';
import { Image } from '../atoms/Image';
import { TouchArea } from '../atoms/TouchArea';
import { Center } from '../molecules/Center';
import { HStack } from '../molecules/HStack';
import { SystemModal } from '../molecules/SystemModal';
import { WListState } from '../wealth/info/WListState';
import { STText } from './STText';
import { STVideo, type STVideoRef } from './STVideo';

export interface STGuideVideoProps {
  title: string;
  isVisible: boolean;
  source: { uri: string };
  /** Stands over the video when it has ended. */
  thumbnailUrl: string;
  onRequestClose: () => void;
}

const NO_SIZE = { width: 0, height: 0 };

const Replay = ({ thumbnailUrl, onPress }: { thumbnailUrl: string; onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <Center style={StyleSheet.absoluteFill}>
      <Image source={{ uri: thumbnailUrl }} style={StyleSheet.absoluteFill} resizeMode="contain" />
      <Box style={StyleSheet.absoluteFill} backgroundColor={themeColors.mono70} />
      <TouchArea
        accessibilityLabel="replay"
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        gap={4}
        width={100}
        paddingVertical={8}
        borderRadius={100}
        backgroundColor={themeColors.primary100}
        onPress={onPress}
      >
        <PlayIcon size={18} weight="fill" color={themeColors.iconInButton} />
        <STText semiBold color={themeColors.iconInButton}>
          {t('stock.homepage.walkthrough.replay')}
        </STText>
      </TouchArea>
    </Center>
  );
};

/** Plays a guide at once, with its title above it. */
const Guide = ({ title, source, thumbnailUrl, onRequestClose }: STGuideVideoProps) => {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const video = useRef<STVideoRef>(null);
  const [room, setRoom] = useState(NO_SIZE);
  const [natural, setNatural] = useState(NO_SIZE);
  const [hasEnded, setHasEnded] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const replay = () => {
    video.current?.seek(0);
    setHasEnded(false);
  };
  const isLoaded = natural.width > 0;
  const scale = isLoaded ? Math.min((room.height - 24) / natural.height, room.width / natural.width) : 0;
  return (
    <Box
      flex={1}
      paddingTop={insets.top + 12}
      paddingBottom={insets.bottom}
      paddingHorizontal={24}
      backgroundColor={themeColors.background700}
    >
      <HStack gap={12} marginBottom={16}>
        <STText bold flex={1} size={24} lineHeight={32}>
          {title}
        </STText>
        <CircleButton
          accessibilityLabel="close-guide"
          spokenLabel={t('common.close')}
          onPress={onRequestClose}
        >
          <STCloseIcon width={20} height={20} color={themeColors.text100} />
        </CircleButton>
      </HStack>
      <Box flex={1} alignItems="center" onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}>
        <Box
          width={natural.width * scale}
          height={natural.height * scale}
          borderRadius={24}
          overflow="hidden"
        >
          {!hasFailed && (
            <STVideo
              ref={video}
              source={source}
              paused={hasEnded}
              resizeMode="stretch"
              style={StyleSheet.absoluteFill}
              onLoad={({ naturalSize }) => setNatural(naturalSize)}
              onEnd={() => setHasEnded(true)}
              onError={() => setHasFailed(true)}
            />
          )}
          {hasEnded && <Replay thumbnailUrl={thumbnailUrl} onPress={replay} />}
        </Box>
        {!isLoaded && (
          <WListState
            state={hasFailed ? 'failed' : 'loading'}
            what={t('stock.homepage.walkthrough.video')}
            placeholder={<ActivityIndicator color={themeColors.primary100} />}
            onRetry={() => setHasFailed(false)}
            marginTop={80}
            testIDScreen="stock_guide_video"
          />
        )}
      </Box>
    </Box>
  );
};

/** A guide video over the whole screen. Each opening starts it from the beginning. */
export const STGuideVideo = (props: STGuideVideoProps) => (
  <SystemModal visible={props.isVisible} animationType="fade" onRequestClose={props.onRequestClose}>
    {props.isVisible && <Guide {...props} />}
  </SystemModal>
);
