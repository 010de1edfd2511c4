/*
 * The calendar drawing at 30 units, wrapped by `disc`.
 */
import { Calendar } from '../drawings/Calendar';
import { disc } from './base/disc';

export const CalendarCircle = disc(() => <Calendar x={9} y={8} size={30} />);
