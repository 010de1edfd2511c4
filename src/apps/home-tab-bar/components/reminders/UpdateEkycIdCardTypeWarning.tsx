export const UpdateEkycIdCardTypeWarning = () => null;
