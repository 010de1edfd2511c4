/** Follows links that are opened, and pushes that are tapped, while the app runs. */
export const useHandleUrl = (): void => undefined;

export const useDeepLink = (): void => useHandleUrl();

/** Gives the function that finds the link which started the app, and parks it. */
export const useInitialLink = () => findInitialLink;

const findInitialLink = async (): Promise<string | undefined> => undefined;
