import NetInfo from '@react-native-community/netinfo';

/** Tells at once, and at every change, whether there is a network (null: the phone can't tell). Answers how to stop. */
export type FollowNetwork = (onChange: (isConnected: boolean | null) => void) => () => void;

export const followNetwork: FollowNetwork = (onChange) =>
  NetInfo.addEventListener(({ isConnected }) => onChange(isConnected));
