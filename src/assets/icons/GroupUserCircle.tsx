export { GroupSavingIcon as GroupUserCircle } from './GroupSavingIcon';
