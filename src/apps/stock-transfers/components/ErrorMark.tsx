import { XIcon } from 'phosphor-react-native/src/icons/X';
import { themeColors } from '@/core/theme';
import { Center } from '@/libs/ui';

/** Stands in the place of the tick when something has failed. */
export const ErrorMark = () => (
  <Center width={64} height={64} borderRadius={32} backgroundColor={themeColors.destructive}>
    <XIcon size={32} weight="bold" color={themeColors.white} />
  </Center>
);
