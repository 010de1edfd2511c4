import { Coin } from '../drawings/Coin';
import { Person } from '../drawings/Person';
import { disc } from './base/disc';

export const PersonalSavingIcon = disc(
  <>
    <Person x={9} y={8} size={30} />
    <Coin x={29} y={28} size={15} />
  </>,
);
