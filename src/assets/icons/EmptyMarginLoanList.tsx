/*
 * A folder with a smaller coin laid over its lower right corner.
 */
import { Coin } from '../drawings/Coin';
import { Folder } from '../drawings/Folder';
import { scene } from './base/scene';

export const EmptyMarginLoanList = scene(() => (
  <>
    <Folder x={32} y={34} size={88} />
    <Coin x={98} y={82} size={36} />
  </>
));
