import { Circle, Path } from 'react-native-svg';

interface AvatarProps {
  ground: string;
  figure: string;
}

/** Somebody without a picture of their own, 48 by 48 units. */
export const Avatar = ({ ground, figure }: AvatarProps) => (
  <>
    <Circle cx={24} cy={24} r={24} fill={ground} />
    <Circle cx={24} cy={18.5} r={8} fill={figure} />
    <Path d="M7.5 41.4C9 33.8 15.5 30 24 30s15 3.8 16.5 11.4a24 24 0 0 1-33 0Z" fill={figure} />
  </>
);
