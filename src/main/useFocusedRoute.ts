/*
 * Turns the navigation container's state events into a React value, which stays undefined until
 * the container is ready.
 */
import { useSyncExternalStore } from 'react';
import { navigationRef } from '@/core/navigation';

const subscribe = (changed: () => void) => navigationRef.addListener('state', changed);
const focused = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined);

/** The name of the innermost focused route. */
export const useFocusedRoute = () => useSyncExternalStore(subscribe, focused);
