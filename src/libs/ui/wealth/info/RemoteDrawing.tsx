import { SvgUri } from 'react-native-svg';
import { inOurForm } from '@/core/utils';
import { Box } from '../../atoms/Box';

export interface RemoteDrawingProps {
  url?: string | null;
  size: number;
}

/** A drawing from the server. Its room is kept while it is not there, so that nothing beside it moves. */
export const RemoteDrawing = ({ url, size }: RemoteDrawingProps) => (
  <Box width={size} height={size}>
    {url ? <SvgUri uri={inOurForm(url)} width={size} height={size} onError={() => undefined} /> : null}
  </Box>
);
