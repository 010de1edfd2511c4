export const getPlatformString = async (): Promise<string | undefined> => undefined;
