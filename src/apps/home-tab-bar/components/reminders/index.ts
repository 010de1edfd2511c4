export { AIBanner } from './AIBanner';
export { ProfileReminder } from './ProfileReminder';
export { UpdateEkycIdCardTypeWarning } from './UpdateEkycIdCardTypeWarning';
export { UpdateKycCard } from './UpdateKycCard';
export { UnlessContractOwed } from './UnlessContractOwed';
