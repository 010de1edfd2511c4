import { themeColors } from '@/core/theme';
import { Center } from '@/libs/ui';
import { lookOf } from '../logic/transactions';

/** The sign of a transaction's kind. */
export const KindBadge = ({ description, size = 36 }: { description: string; size?: number }) => {
  const { color, fill, BadgeIcon } = lookOf(description);
  return (
    <Center width={size} height={size} borderRadius={size / 3} backgroundColor={themeColors[fill]}>
      <BadgeIcon size={size / 2} weight="bold" color={themeColors[color]} />
    </Center>
  );
};
