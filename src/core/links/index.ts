export { formatFBAdDeepLink } from './appLinks';
export * from './constants';
export { dynamicLinkParser, goToGiftSA, handleDynamicLink } from './dynamicLinks';
export { useDeepLink, useFirebaseDynamicLink, useHandleUrl, useInitialLink } from './incoming';
export { handleLaunchUrl, isUnlocked, openWhenUnlocked, takeParkedLink } from './launch';
export { openers, registerOpeners, type Openers } from './openers';
export { handleStockDeepLink, handleStockNavigation } from './stockLinks';
export { showChat } from './supportChat';
export { ANDROID_CHANNEL_ID, initFCM, useFcmForegroundNotification } from './pushes';
