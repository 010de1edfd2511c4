import { ArrowLeftIcon } from 'phosphor-react-native/src/icons/ArrowLeft';
import { ArrowRightIcon } from 'phosphor-react-native/src/icons/ArrowRight';
import { CheckIcon } from 'phosphor-react-native/src/icons/Check';
import { UserFocusIcon } from 'phosphor-react-native/src/icons/UserFocus';
import { themeColors } from '@/core/theme';
import { Box, Center } from '@/libs/ui';
import type { Pose } from '@/platform/face-processor';
import type { PoseImage } from '../logic/selfie';

const SelfieIcons = [
  { pose: 'center', Icon: UserFocusIcon },
  { pose: 'right', Icon: ArrowRightIcon },
  { pose: 'left', Icon: ArrowLeftIcon },
] as const;

/** The three poses: which is next, and which are done. */
export const PoseSteps = ({ images, expected }: { images: PoseImage[]; expected?: Pose }) => (
  <Box flexDirection="row" gap={16}>
    {SelfieIcons.map(({ pose, Icon }) => {
      const isTaken = images.some(({ position, image }) => position === pose && image);
      const isNext = pose === expected && !isTaken;
      const ground = isNext ? themeColors.primary100 : themeColors.primary10;
      return (
        <Center
          key={pose}
          width={44}
          height={44}
          borderRadius={22}
          backgroundColor={isTaken ? themeColors.positive100 : ground}
        >
          {isTaken ? (
            <CheckIcon size={20} weight="bold" color={themeColors.white} />
          ) : (
            <Icon
              size={20}
              weight="bold"
              color={isNext ? themeColors.iconInButton : themeColors.primary100}
            />
          )}
        </Center>
      );
    })}
  </Box>
);
