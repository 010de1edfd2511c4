import { SvgUri } from 'react-native-svg';
import { inOurForm } from '@/core/utils';
import { Center } from '@/libs/ui';

/** A theme's picture. Without one its room stays. */
export const ThemeLogo = ({ url, size = 50 }: { url?: string | null; size?: number }) => (
  <Center width={size} height={size}>
    {url ? <SvgUri uri={inOurForm(url)} width={size} height={size} onError={() => undefined} /> : null}
  </Center>
);
