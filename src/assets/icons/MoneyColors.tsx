/*
 * The coin is drawn second so that it covers the lower right part of the banknote.
 */
import { Banknote } from '../drawings/Banknote';
import { Coin } from '../drawings/Coin';
import { picture } from './base/picture';

export const MoneyColors = picture(32, 32, () => (
  <>
    <Banknote x={0} y={-1} size={28} />
    <Coin x={15} y={15} size={16} />
  </>
));
