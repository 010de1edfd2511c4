import { SvgUri } from 'react-native-svg';
import { generateTestProps, inOurForm } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';

export interface RemotePictureProps {
  url?: string | null;
  size: number;
  testID?: string;
}

/** A round logo from the server, drawn or photographed. It stays empty while it is not there. */
export const RemotePicture = ({ url, size, testID }: RemotePictureProps) => (
  <Box {...generateTestProps(testID)} width={size} height={size} borderRadius={size / 2} overflow="hidden">
    {!url ? null : /\.svg(\?|$)/i.test(url) ? (
      <SvgUri uri={inOurForm(url)} width={size} height={size} onError={() => undefined} />
    ) : (
      <Image source={{ uri: url }} width={size} height={size} resizeMode="contain" useFastImage />
    )}
  </Box>
);
