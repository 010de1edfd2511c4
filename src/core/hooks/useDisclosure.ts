import { useCallback, useState } from 'react';

/** Whether something that opens and closes is shown. */
export const useDisclosure = () => {
  const [isVisible, setIsVisible] = useState(false);
  return {
    isVisible,
    onShow: useCallback(() => setIsVisible(true), []),
    onHide: useCallback(() => setIsVisible(false), []),
    onToggle: useCallback(() => setIsVisible((isShown) => !isShown), []),
  };
};
