import { createContext } from 'react';

/** Whether the lock covers the screen that something stands on. */
export const UnderLock = createContext(false);
