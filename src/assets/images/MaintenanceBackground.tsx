import { Cog } from '../drawings/Cog';
import { palette } from '../drawings/palette';
import { scene } from '../icons/base/scene';

export const MaintenanceBackground = scene(() => (
  <>
    <Cog x={34} y={34} size={66} />
    <Cog x={82} y={78} size={46} tint={palette.amber} />
  </>
));
