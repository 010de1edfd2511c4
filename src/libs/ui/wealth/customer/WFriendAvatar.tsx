import { AvatarFriendIcon } from '@/assets/icons/AvatarFriendIcon';
import { themeColors } from '@/core/theme';
import { getResizedLink } from '@/core/utils';
import { Box, type BoxProps } from '../../atoms/Box';
import { Image } from '../../atoms/Image';

const RESIZED_WIDTH = 150;

export interface WFriendAvatarProps extends BoxProps {
  avatar?: string | null;
  size: number;
}

/** The picture of somebody else. Those that the server draws for whoever has chosen none give way to ours. */
export const WFriendAvatar = ({ avatar, size, ...circle }: WFriendAvatarProps) => {
  const address = getResizedLink(avatar ?? '', RESIZED_WIDTH);
  return (
    <Box
      width={size}
      height={size}
      borderRadius={size / 2}
      overflow="hidden"
      backgroundColor={themeColors.primary10}
      {...circle}
    >
      {address && !address.endsWith('svg') ? (
        <Image source={{ uri: address }} useFastImage width="100%" height="100%" resizeMode="cover" />
      ) : (
        <AvatarFriendIcon width="100%" height="100%" />
      )}
    </Box>
  );
};
