import { themeColors } from '@/core/theme';
import { STButton } from '@/libs/ui';

interface QuietButtonProps {
  title: string;
  accessibilityLabel: string;
  /** What it does can't be taken back. */
  isDangerous?: boolean;
  onPress: () => void;
}

/** The second choice of a dialog. */
export const QuietButton = ({ isDangerous, ...button }: QuietButtonProps) => (
  <STButton
    marginTop={8}
    backgroundColor={themeColors.transparent}
    titleColor={isDangerous ? themeColors.destructiveText : themeColors.primary100}
    {...button}
  />
);
