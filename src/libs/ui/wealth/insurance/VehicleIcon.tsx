import { MopedIcon } from 'phosphor-react-native/src/icons/Moped';
import { themeColors } from '@/core/theme';
import { Center } from '../../molecules/Center';
import { RemotePicture } from '../info/RemotePicture';

interface VehicleIconProps {
  /** Of the kind of insurance; a moped stands in for it. */
  url?: string;
  size?: number;
}

export const VehicleIcon = ({ url, size = 46 }: VehicleIconProps) =>
  url ? (
    <RemotePicture url={url} size={size} />
  ) : (
    <Center width={size} height={size} borderRadius={size / 2} backgroundColor={themeColors.primary10}>
      <MopedIcon size={size / 2} color={themeColors.primary100} />
    </Center>
  );
