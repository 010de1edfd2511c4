export { checkRodizoFeatureWhitelist, checkRodizoWithdrawalWhitelist } from './account';
export { useRodizoBankAccounts } from './bankAccounts';
export { useRodizoLoginRequest, useRodizoRequestBank, useRodizoRequestOrder } from './pages';
export { useConversionConfig, usePartnerAccount, useTransferFRSToRodizo } from './transfer';
