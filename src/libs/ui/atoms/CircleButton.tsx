import { themeColors } from '@/core/theme';
import { Box } from './Box';
import { TouchArea, type TouchAreaProps } from './TouchArea';

export interface CircleButtonProps extends TouchAreaProps {
  size?: number;
  spokenLabel: string;
}

export const CircleButton = ({
  size = 44,
  backgroundColor = themeColors.sectionHeaderBackground,
  children,
  ...others
}: CircleButtonProps) => (
  <TouchArea {...others}>
    <Box
      width={size}
      height={size}
      borderRadius={size / 2}
      backgroundColor={backgroundColor}
      alignItems="center"
      justifyContent="center"
    >
      {children}
    </Box>
  </TouchArea>
);
