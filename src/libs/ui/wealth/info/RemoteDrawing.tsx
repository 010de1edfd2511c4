import { SvgUri } from 'react-native-svg';
import { inOurForm } from '@/core/utils';
import { Box } from '../../atoms/Box';

export interface RemoteDrawingProps {
  url?: string | null;
  size: number;
}

/** Always the same: for another function the drawing is fetched anew. */
const ignore = () => undefined;

/**
 * A drawing from the server. Its room is kept while it is not there, so that nothing beside it moves. In a row that is used
 * again, one that answers late doesn't take the place of the next one: that has a `key` of its own.
 */
export const RemoteDrawing = ({ url, size }: RemoteDrawingProps) => (
  <Box width={size} height={size}>
    {url ? <SvgUri key={url} uri={inOurForm(url)} width={size} height={size} onError={ignore} /> : null}
  </Box>
);
