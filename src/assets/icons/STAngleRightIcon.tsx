export { ChevronRightIcon as STAngleRightIcon } from './ChevronRightIcon';
