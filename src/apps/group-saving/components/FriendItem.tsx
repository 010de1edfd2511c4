import type { ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Text, TouchArea } from '@/libs/ui';
import { GSUserAvatarIcon } from './GSUserAvatarIcon';
import { NewTag } from './NewTag';

interface FriendItemProps {
  name?: string | null;
  phone?: string | null;
  avatar?: string | null;
  isCustomer?: boolean | null;
  /** Has never saved in a group. */
  isNew?: boolean | null;
  isPicked: boolean;
  onPress: () => void;
  /** Its place in the list: a tap's event tells nobody's number. */
  index: number;
  /** Where the button's words stand. */
  texts: 'friend_item' | 'gs_invite_friend_by_phone';
}

const Picked = ({ isPicked, children }: { isPicked: boolean; children: ReactNode }) => (
  <Text
    semiBold
    size={12}
    lineHeight={18}
    color={isPicked ? themeColors.positive100 : themeColors.primary100}
  >
    {children}
  </Text>
);

/** Somebody from the phone book who can be invited. */
export const FriendItem = ({ isPicked, onPress, index, texts, ...friend }: FriendItemProps) => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center">
      <GSUserAvatarIcon avatar={friend.avatar} isUseMavelo={!!friend.isCustomer} />
      <Box flex={1} marginHorizontal={16}>
        <Text bold numberOfLines={1}>
          {friend.name || friend.phone}
        </Text>
        {friend.isNew ? <NewTag label={t('common.new')} style={{ alignSelf: 'flex-start' }} /> : null}
      </Box>
      <TouchArea
        isTicked={isPicked}
        spokenLabel={friend.name || friend.phone || undefined}
        testID={`select-friend-${index}`}
        paddingHorizontal={14}
        paddingVertical={6}
        borderRadius={100}
        backgroundColor={isPicked ? themeColors.positive10 : themeColors.primary10}
        onPress={onPress}
      >
        <Picked isPicked={isPicked}>{t(`${texts}.${isPicked ? 'selected' : 'select'}`)}</Picked>
      </TouchArea>
    </Box>
  );
};
