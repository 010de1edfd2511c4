import { NavigationContext } from '@react-navigation/native';
import type { ReactNode } from 'react';

const screen = { isFocused: () => true, addListener: () => () => undefined };

/** For hooks that work while their screen is on top. */
export const OnScreen = ({ children }: { children: ReactNode }) => (
  <NavigationContext.Provider value={screen as never}>{children}</NavigationContext.Provider>
);
