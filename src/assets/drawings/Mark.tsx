import { G, Path } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

/** The product's mark: an M that holds an old coin with its square hole. */
export const M_OUTLINE =
  'M8 55V21.5a5.6 5.6 0 0 1 9.56-3.96L32 32l14.44-14.46A5.6 5.6 0 0 1 56 21.5V55a5.6 5.6 0 0 1-11.2 0V35L36 43.84a5.6 5.6 0 0 1-8 0L19.2 35v20A5.6 5.6 0 0 1 8 55Z';
export const COIN_OUTLINE =
  'M32 3.4a9.6 9.6 0 1 1 0 19.2 9.6 9.6 0 0 1 0-19.2Zm-2.5 6.1a1 1 0 0 0-1 1v5a1 1 0 0 0 1 1h5a1 1 0 0 0 1-1v-5a1 1 0 0 0-1-1h-5Z';

interface MarkProps extends Place {
  letter?: string;
  coin?: string;
}

export const Mark = ({ letter = palette.blue, coin = palette.amber, ...box }: MarkProps) => (
  <G transform={place(box)}>
    <Path d={M_OUTLINE} fill={letter} />
    <Path d={COIN_OUTLINE} fill={coin} fillRule="evenodd" />
  </G>
);
