export { formatFBAdDeepLink, handleLaunchUrl, showChat } from './appLinks';
export * from './constants';
export { dynamicLinkParser, goToGiftSA, handleDynamicLink, useFirebaseDynamicLink } from './dynamicLinks';
export { useDeepLink, useHandleUrl, useInitialLink } from './incoming';
export { handleStockDeepLink, handleStockNavigation } from './stockLinks';
