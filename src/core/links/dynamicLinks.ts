/** Opens a dynamic link, unless the current screen already deals with what it is about. */
export const handleDynamicLink = (_url: string): void => undefined;

/** Routes a dynamic link by its form. */
export const dynamicLinkParser = (_url: string): void => undefined;

/** Opens the claim of the gift that the link names. */
export const goToGiftSA = (_url: string): void => undefined;

/** Follows dynamic links that are opened while the app runs. */
export const useFirebaseDynamicLink = (): void => undefined;
