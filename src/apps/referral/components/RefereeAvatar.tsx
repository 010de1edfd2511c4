import { AvatarFriendIcon } from '@/assets/icons/AvatarFriendIcon';
import { Box, Image } from '@/libs/ui';

/** A friend's picture; the server's drawn ones give way to ours. */
export const RefereeAvatar = ({ avatar, size }: { avatar?: string | null; size: number }) => (
  <Box width={size} height={size} borderRadius={size / 2} overflow="hidden">
    {avatar && !avatar.endsWith('svg') ? (
      <Image source={{ uri: avatar }} width={size} height={size} resizeMode="cover" />
    ) : (
      <AvatarFriendIcon width={size} height={size} />
    )}
  </Box>
);
