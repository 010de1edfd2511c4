import type { SparkleIcon } from 'phosphor-react-native/src/icons/Sparkle';
import { themeColors } from '@/core/theme';
import { Center } from '@/libs/ui';

/** An icon as large as the products' pictures. */
export const IconDisc = ({ icon: Icon }: { icon: typeof SparkleIcon }) => (
  <Center width={48} height={48} borderRadius={24} backgroundColor={themeColors.primary10}>
    <Icon size={24} color={themeColors.primary100} />
  </Center>
);
