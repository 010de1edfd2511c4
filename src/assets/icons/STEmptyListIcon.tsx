export { ListEmptyIcon as STEmptyListIcon } from './ListEmptyIcon';
