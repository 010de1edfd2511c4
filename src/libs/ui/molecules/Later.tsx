import { useDeferredValue, type ReactNode } from 'react';

/**
 * For what stands below a screen's first sight, and for what opens by itself: drawn once the rest shows, in steps that
 * let a finger in between.
 */
export const Later = ({ children }: { children: ReactNode }) =>
  useDeferredValue(true, false) ? children : null;
