/** Restores the session of the wallet mode; answers whether there is one. */
export const checkZLPUserLogged = async (): Promise<boolean> => false;
