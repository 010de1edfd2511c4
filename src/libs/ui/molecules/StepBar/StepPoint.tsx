import { STCheckedIcon } from '@/assets/icons/STCheckedIcon';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';

/** The diameter of a step's point. */
export const SIZE = 20;

export const StepPoint = ({ status }: { status: string }) => {
  const isDone = status === 'DONE';
  const isCurrent = status === 'IN_PROGRESS';
  return (
    <Box
      width={SIZE}
      height={SIZE}
      borderRadius={32}
      borderWidth={2}
      borderColor={isDone || isCurrent ? themeColors.primary100 : themeColors.text10}
      backgroundColor={isDone ? themeColors.primary100 : themeColors.background700}
      justifyContent="center"
      alignItems="center"
    >
      {isDone && <STCheckedIcon width={12} height={12} color={themeColors.iconInButton} />}
      {isCurrent && <Box width={7} height={7} borderRadius={7} backgroundColor={themeColors.primary100} />}
    </Box>
  );
};
