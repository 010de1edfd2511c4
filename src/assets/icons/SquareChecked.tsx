export { CheckboxIcon as SquareChecked } from './CheckboxIcon';
