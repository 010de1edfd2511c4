/*
 * The bank drawing at 30 units, wrapped by `disc`.
 */
import { Bank } from '../drawings/Bank';
import { disc } from './base/disc';

export const BlueBankIcon = disc(() => <Bank x={9} y={8} size={30} />);
