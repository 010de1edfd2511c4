import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, Loading, Text, useAnnounced, WPinCodeLayout } from '@/libs/ui';
import type { NewPin } from '../logic/useNewPin';

export interface NewPinPadProps {
  entry: NewPin;
  title: string;
  subtitle?: string;
  footer?: ReactNode;
  testIDScreen: string;
}

/** The number pad of a new PIN under what it is for. */
export const NewPinPad = ({ entry, title, subtitle, footer, testIDScreen }: NewPinPadProps) => {
  // The screen stays the same, and only its words ask for the PIN again.
  useAnnounced(entry.isRepeating ? (subtitle ?? title) : undefined);
  return (
    <>
      <WPinCodeLayout
        pin={entry.typed}
        error={entry.error}
        digitLength={entry.length}
        onKeyPress={entry.onKeyPress}
        testIDScreen={testIDScreen}
        header={
          <Box marginBottom={24}>
            <Text bold size={20} lineHeight={32} textAlign="center">
              {title}
            </Text>
            {subtitle === undefined ? null : (
              <Box height={48} marginTop={4}>
                <Text textAlign="center" color={themeColors.text70}>
                  {subtitle}
                </Text>
              </Box>
            )}
          </Box>
        }
        footer={
          <Box height={48} alignItems="center">
            {footer}
          </Box>
        }
      />
      <Loading loading={entry.isSending} testIDScreen={testIDScreen} />
    </>
  );
};
