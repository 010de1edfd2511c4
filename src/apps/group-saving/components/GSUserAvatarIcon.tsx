import { AvatarFriendIcon } from '@/assets/icons/AvatarFriendIcon';
import { MaveloCircle } from '@/assets/icons/MaveloCircle';
import { themeColors } from '@/core/theme';
import { getResizedLink } from '@/core/utils';
import { Box, Image, type BoxProps } from '@/libs/ui';

const RESIZED_WIDTH = 150;

interface GSUserAvatarIconProps extends BoxProps {
  avatar?: string | null;
  size?: number;
  /** Says that this is a customer. */
  isUseMavelo?: boolean;
}

/** The server draws the picture of customers who have chosen none. */
const pictureOf = (avatar: string | null | undefined) => {
  const address = getResizedLink(avatar ?? '', RESIZED_WIDTH);
  return address && !address.endsWith('svg') ? address : undefined;
};

/** A friend's picture. */
export const GSUserAvatarIcon = ({
  avatar,
  size = 48,
  isUseMavelo = false,
  ...circle
}: GSUserAvatarIconProps) => {
  const picture = pictureOf(avatar);
  return (
    <Box width={size} height={size}>
      <Box
        width={size}
        height={size}
        borderRadius={size / 2}
        overflow="hidden"
        backgroundColor={themeColors.primary10}
        {...circle}
      >
        {picture ? (
          <Image source={{ uri: picture }} useFastImage width="100%" height="100%" resizeMode="cover" />
        ) : (
          <AvatarFriendIcon width="100%" height="100%" />
        )}
      </Box>
      {isUseMavelo ? (
        <Box position="absolute" bottom={-1} right={-5}>
          <MaveloCircle width={18} height={18} />
        </Box>
      ) : null}
    </Box>
  );
};
