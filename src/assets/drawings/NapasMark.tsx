import { Path } from 'react-native-svg';
import { Word } from './Word';

/** The NAPAS word mark, 66 by 23 units. */
export const NapasMark = ({ letters }: { letters: string }) => (
  <>
    <Path d="M2 16.5 6.5 6h4L6 16.5H2Z" fill="#0999D6" />
    <Path d="M7.5 16.5 12 6h3.5L11 16.5H7.5Z" fill="#93C83D" />
    <Path d="M1 20 2.1 17.5h9L10 20H1Z" fill="#0999D6" />
    <Word text="NAPAS" x={18.5} y={7} size={9} weight={2.8} color={letters} />
  </>
);
