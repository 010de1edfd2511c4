import { themeColors } from '@/core/theme';
import { Image, SCREEN_WIDTH, Text } from '@/libs/ui';

const width = (SCREEN_WIDTH - 64) / 2;

/** A stored picture. */
export const ImagePicker = ({ uri }: { uri: string }) => (
  <Image
    source={{ uri }}
    resizeMode="cover"
    width={width}
    height={(width * 9) / 16}
    borderWidth={1}
    borderRadius={8}
    borderColor={themeColors.primary100}
  />
);

/** What is wrong with a field; its room stays when nothing is. */
export const ErrorText = ({ message, testID }: { message?: string; testID?: string }) => (
  <Text color={themeColors.destructiveText} style={{ height: 22 }} testID={testID}>
    {message}
  </Text>
);
