import type { ReactNode } from 'react';
import { Ground } from '../../drawings/Ground';
import { picture } from './picture';

/** An illustration of 160 by 160 units on a pale disc. */
export const scene = (drawing: () => ReactNode) =>
  picture(160, 160, () => (
    <>
      <Ground />
      {drawing()}
    </>
  ));
