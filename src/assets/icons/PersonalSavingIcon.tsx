/*
 * The coin stays outside InDisc because it reaches past the rim: its centre lies about 19.8 units
 * out, and its radius of 8 passes 24.
 */
import { Coin } from '../drawings/Coin';
import { InDisc } from '../drawings/InDisc';
import { Person } from '../drawings/Person';
import { disc } from './base/disc';

export const PersonalSavingIcon = disc(() => (
  <>
    <InDisc x={24} y={24} radius={24}>
      <Person x={4} y={9} size={40} who="hoa" />
    </InDisc>
    <Coin x={30} y={30} size={16} />
  </>
));
