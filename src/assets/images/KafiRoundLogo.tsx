import { Word } from '../drawings/Word';
import { palette } from '../drawings/palette';
import { disc } from '../icons/base/disc';

export const KafiRoundLogo = disc(
  () => <Word text="k" x={24} y={14} size={19} centered color={palette.white} />,
  '#12805C',
);
