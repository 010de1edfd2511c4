export { checkRodizoWithdrawalWhitelist, useStockAccountStatus } from './account';
export { useRodizoBankAccounts } from './bankAccounts';
export { useRodizoLoginRequest, useRodizoRequestBank } from './pages';
