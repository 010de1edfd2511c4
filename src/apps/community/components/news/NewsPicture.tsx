import { DefaultNews } from '@/assets/images/DefaultNews';
import { Box, Image } from '@/libs/ui';

/** The picture of a post, in the proportions of our own one. */
export const NewsPicture = ({ url }: { url?: string | null }) => (
  <Box width="100%" aspectRatio={342 / 180} borderRadius={16} overflow="hidden">
    {url ? (
      <Image source={{ uri: url }} width="100%" height="100%" resizeMode="cover" />
    ) : (
      <DefaultNews width="100%" height="100%" />
    )}
  </Box>
);
