export { CopyIcon as CopyBankTransferIcon } from './CopyIcon';
