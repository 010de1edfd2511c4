/** Opens the screen that a link of the app names; does nothing for one it doesn't know. */
export const handleLaunchUrl = (_link: string, _wholeLink?: string): void => undefined;

/** Opens the support chat. */
export const showChat = async (_screen: string): Promise<void> => undefined;

/** The link without its query, where the query belongs to an advertisement. */
export const formatFBAdDeepLink = (link: string): string =>
  /target_url|pdf-viewer/.test(link) ? (link.split('?')[0] ?? '') : link;
