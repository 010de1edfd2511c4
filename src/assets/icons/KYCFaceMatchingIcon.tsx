/*
 * Frames a person with four blue corner brackets drawn as one path. The brackets span x 38 to 122,
 * so they centre on 80 as the person does (42 + 38).
 */
import { Path } from 'react-native-svg';
import { Person } from '../drawings/Person';
import { palette } from '../drawings/palette';
import { scene } from './base/scene';

export const KYCFaceMatchingIcon = scene(() => (
  <>
    <Person x={42} y={38} size={76} who="lan" />
    <Path
      d="M38 58V46a10 10 0 0 1 10-10h12M122 58V46a10 10 0 0 0-10-10h-12M38 104v12a10 10 0 0 0 10 10h12M122 104v12a10 10 0 0 1-10 10h-12"
      stroke={palette.blue}
      strokeWidth={5}
      strokeLinecap="round"
    />
  </>
));
