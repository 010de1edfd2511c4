/*
 * A wallet with a smaller shield laid over its lower right corner.
 */
import { Shield } from '../drawings/Shield';
import { Wallet } from '../drawings/Wallet';
import { scene } from './base/scene';

export const CardInfoOnboarding = scene(() => (
  <>
    <Wallet x={24} y={44} size={84} />
    <Shield x={88} y={64} size={52} />
  </>
));
