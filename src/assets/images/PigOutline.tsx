export { PiggyBackIcon as PigOutline } from '../icons/PiggyBackIcon';
