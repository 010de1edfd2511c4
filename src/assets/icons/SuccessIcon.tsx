export { CopySuccessIcon as SuccessIcon } from './CopySuccessIcon';
