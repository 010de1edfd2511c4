export { SortUpIcon as STSortUpIcon } from './SortUpIcon';
