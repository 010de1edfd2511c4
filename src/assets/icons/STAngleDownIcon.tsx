export { ChevronDown as STAngleDownIcon } from './ChevronDown';
