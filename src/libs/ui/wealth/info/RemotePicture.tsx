import { generateTestProps } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { RemoteDrawing } from './RemoteDrawing';

export interface RemotePictureProps {
  url?: string | null;
  size: number;
  testID?: string;
}

/** A round logo from the server, drawn or photographed. It stays empty while it is not there. */
export const RemotePicture = ({ url, size, testID }: RemotePictureProps) => (
  <Box {...generateTestProps(testID)} width={size} height={size} borderRadius={size / 2} overflow="hidden">
    {!url ? null : /\.svg(\?|$)/i.test(url) ? (
      <RemoteDrawing url={url} size={size} />
    ) : (
      <Image source={{ uri: url }} width={size} height={size} resizeMode="contain" useFastImage />
    )}
  </Box>
);
