/** Stands in until the support chat is there. */
export const useStartChat = () => (_location?: string) => undefined;
