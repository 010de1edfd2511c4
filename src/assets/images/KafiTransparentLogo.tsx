import { Word } from '../drawings/Word';
import { picture } from '../icons/base/picture';

export const KafiTransparentLogo = picture(72, 32, () => (
  <Word text="kafi" x={36} y={6} size={19} centered color="#12805C" />
));
