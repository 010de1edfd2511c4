import { themeColors } from '@/core/theme';
import { Box, RemoteDrawing, STText } from '@/libs/ui';

interface HeadlineProps {
  logo?: string | null;
  /** It has not come to its end. */
  isWaiting?: boolean;
  title: string;
  amount: string;
}

/** What it is about, and how much. */
export const Headline = ({ logo, isWaiting, title, amount }: HeadlineProps) => (
  <Box alignItems="center" gap={8}>
    <Box opacity={isWaiting ? 0.6 : 1}>
      <RemoteDrawing url={logo} size={50} />
    </Box>
    <STText role="heading" bold size={16} lineHeight={24} textAlign="center">
      {title}
    </STText>
    <STText bold size={32} lineHeight={40} textAlign="center" color={themeColors.primary100}>
      {amount}
    </STText>
  </Box>
);
