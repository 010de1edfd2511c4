export { CloseIcon as STCloseIcon } from './CloseIcon';
