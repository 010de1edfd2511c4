/*
 * The coin is drawn after the calendar and covers its lower right corner.
 */
import { Calendar } from '../drawings/Calendar';
import { Coin } from '../drawings/Coin';
import { disc } from './base/disc';

export const TermSavingCalendar = disc(() => (
  <>
    <Calendar x={8} y={8} size={29} />
    <Coin x={27} y={26} size={16} />
  </>
));
