import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, SCREEN_PADDING_HORIZONTAL, ScrollView, Text } from '@/libs/ui';
import { useTransferStep, type TransferStep } from './roads';

interface RoadScreenFrameProps {
  step: TransferStep;
  title: string;
  description?: string;
  /** What stays in reach below the content. */
  footer: ReactNode;
  children: ReactNode;
}

/** One step of a payment: its number and title, what to do, and the way on. */
export const RoadScreen = ({ step, title, description, footer, children }: RoadScreenFrameProps) => {
  useTransferStep(step);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <ScrollView contentContainerStyle={{ flexGrow: 1, paddingBottom: 16 }}>
        <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingVertical={16} gap={4}>
          <Text bold size={18} lineHeight={26} numberOfLines={3}>
            {`${step + 1}. ${title}`}
          </Text>
          {description ? <Text color={themeColors.text70}>{description}</Text> : null}
        </Box>
        {children}
      </ScrollView>
      {footer}
    </Box>
  );
};
