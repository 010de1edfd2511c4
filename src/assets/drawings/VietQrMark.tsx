import { Path } from 'react-native-svg';
import { Word } from './Word';

/** The VietQR word mark, 66 by 23 units: the name in the corner of a scan frame. */
export const VietQrMark = ({ letters, accent }: { letters: string; accent: string }) => (
  <>
    <Word text="VietQR" x={3} y={7} size={9.5} weight={2.8} color={letters} />
    <Path d="M56 2.5h5a3 3 0 0 1 3 3v5" stroke={accent} strokeWidth={2} strokeLinecap="round" fill="none" />
  </>
);
