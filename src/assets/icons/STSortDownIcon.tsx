export { SortDownIcon as STSortDownIcon } from './SortDownIcon';
