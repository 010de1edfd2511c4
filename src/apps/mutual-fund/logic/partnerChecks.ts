/** Nobody can open an account at the fund partner yet. */
export const useCheckDCMF = () => (_code: string) => false;
export const useCheckDCWhiteList = () => ({ canAccessDcFlow: false });
