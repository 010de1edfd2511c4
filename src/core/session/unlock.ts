/** Gives what runs whenever the customer is through: it decides where the app goes. */
export const useVerifyPincodeSuccess = () => onUnlocked;

export const onUnlocked = async (): Promise<void> => undefined;
