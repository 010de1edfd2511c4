/*
 * Repeats the layout of MaveloFull in gold. GoldMark needs no paint passed in, while the word
 * takes its colour from the function child of Gilded.
 */
import { GoldMark } from '../drawings/GoldMark';
import { Word } from '../drawings/Word';
import { Gilded } from '../drawings/gold';
import { picture } from './base/picture';

export const MaveloLogoPremium = picture(141, 32, () => (
  <>
    <GoldMark size={32} />
    <Gilded top={0} bottom={14}>
      {(gold) => <Word text="mavelo" x={39} y={8} size={18} color={gold} />}
    </Gilded>
  </>
));
