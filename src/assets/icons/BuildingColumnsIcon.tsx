export { BankIcon as BuildingColumnsIcon } from './BankIcon';
