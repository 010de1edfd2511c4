import { Box, Text } from '@/libs/ui';

/** Keeps the place of the section's introduction; nothing opens it. */
export const REIntroScreen = () => (
  <Box flex={1}>
    <Text>RE Intro</Text>
  </Box>
);
