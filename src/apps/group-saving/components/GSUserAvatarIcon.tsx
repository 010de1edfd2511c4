import { MaveloCircle } from '@/assets/icons/MaveloCircle';
import { Box, WFriendAvatar, type BoxProps } from '@/libs/ui';

interface GSUserAvatarIconProps extends BoxProps {
  avatar?: string | null;
  size?: number;
  /** Says that this is a customer. */
  isUseMavelo?: boolean;
}

/** A friend's picture. */
export const GSUserAvatarIcon = ({ size = 48, isUseMavelo = false, ...picture }: GSUserAvatarIconProps) => (
  <Box width={size} height={size}>
    <WFriendAvatar size={size} {...picture} />
    {isUseMavelo ? (
      <Box position="absolute" bottom={-1} right={-5}>
        <MaveloCircle width={18} height={18} />
      </Box>
    ) : null}
  </Box>
);
