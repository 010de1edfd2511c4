/*
 * The bank drawing, sized to fill its 24 by 24 picture.
 */
import { Bank } from '../drawings/Bank';
import { picture } from './base/picture';

export const BankBlueIcon = picture(24, 24, () => <Bank x={0} y={0} size={24} />);
