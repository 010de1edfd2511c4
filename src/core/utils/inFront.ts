import { AppState } from 'react-native';

/** Whether the customer can't see the app. On iOS the phone's own notices and questions cover an "inactive" one. */
export const isAway = () => AppState.currentState === 'background' || AppState.currentState === 'inactive';

/** Ends when the customer can see the app. The link of a tapped notice comes a moment before that. */
export const inFront = async () => {
  if (!isAway()) return;
  await new Promise<void>((resolve) => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      listener.remove();
      resolve();
    });
  });
};
