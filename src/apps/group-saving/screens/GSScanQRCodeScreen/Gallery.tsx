import { useEffect, useState } from 'react';
import { PlaceHolderImage } from '@/assets/images/PlaceHolderImage';
import { useTranslation } from '@/core/texts';
import { colorSet } from '@/core/theme';
import { Box, Image, Text, TouchArea } from '@/libs/ui';
import { photos } from '@/platform/photos';

const SIZE = 64;
const SHIFT = 20;

/** The latest photos, where the customer lets the app see them. */
const useLatestPhotos = () => {
  const [latest, setLatest] = useState<string[]>([]);
  useEffect(() => {
    photos.latest(2).then(setLatest, () => undefined);
  }, []);
  return latest;
};

const Thumbnail = ({ uri }: { uri?: string }) => (
  <Box
    width={SIZE}
    height={SIZE}
    borderRadius={10}
    borderWidth={2}
    borderColor={colorSet.white}
    overflow="hidden"
  >
    {uri ? (
      <Image source={{ uri }} width="100%" height="100%" resizeMode="cover" />
    ) : (
      <PlaceHolderImage width="100%" height="100%" />
    )}
  </Box>
);

/** Reads a code from a photo in place of the camera. */
export const Gallery = ({ onPress, testIDScreen }: { onPress: () => void; testIDScreen: string }) => {
  const { t } = useTranslation();
  const [newest, second] = useLatestPhotos();
  return (
    <TouchArea
      testID={`${testIDScreen}.gallery.touch_area`}
      alignItems="center"
      marginTop={40}
      onPress={onPress}
    >
      <Box width={SIZE + SHIFT} height={SIZE + SHIFT}>
        <Box position="absolute" right={0} bottom={0}>
          <Thumbnail uri={second} />
        </Box>
        <Thumbnail uri={newest} />
      </Box>
      <Text semiBold marginTop={12} color={colorSet.white}>
        {t('gs_scan_qr_code.choose_qr_from_gallery')}
      </Text>
    </TouchArea>
  );
};
