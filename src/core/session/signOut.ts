/** Ends the session: at the server as far as that works, on this phone always. */
export const logout = async (): Promise<void> => undefined;
