import { UrBoxGiftDefault } from '@/assets/images/UrBoxGiftDefault';
import { Box, Image, type BoxProps } from '@/libs/ui';

interface GiftPictureProps extends BoxProps {
  url?: string | null;
}

/** A gift's wide picture; our own when it has none. */
export const GiftPicture = ({ url, ...box }: GiftPictureProps) => (
  <Box aspectRatio={2} overflow="hidden" {...box}>
    {url ? (
      <Image source={{ uri: url }} width="100%" height="100%" resizeMode="cover" />
    ) : (
      <UrBoxGiftDefault width="100%" height="100%" preserveAspectRatio="xMidYMid slice" />
    )}
  </Box>
);
