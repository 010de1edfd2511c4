/*
 * Draws a section's heading and marks it as a header for screen readers.
 */
import { STText } from '@/libs/ui';

export const SectionTitle = ({ children }: { children: string }) => (
  <STText bold size={18} lineHeight={26} accessibilityRole="header">
    {children}
  </STText>
);
