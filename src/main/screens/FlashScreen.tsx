import { LaunchScreen } from './LaunchScreen';
import { useStartDecision } from '../useStartDecision';

/** The first screen: it shows that the app is starting, and leads on. */
export const FlashScreen = () => {
  useStartDecision();
  return <LaunchScreen />;
};
