import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, Text, type BoxProps } from '@/libs/ui';
import { GSUserAvatarIcon } from './GSUserAvatarIcon';

const SIZE = 24;
const MOST_PICTURES = 5;

interface Member {
  avatar?: string | null;
  fullName?: string | null;
}

interface GSMembersQuantityProps extends BoxProps {
  groupMembers: readonly Member[];
  /** Names the first of them. */
  isNamed?: boolean;
}

const MemberImages = ({ groupMembers }: Pick<GSMembersQuantityProps, 'groupMembers'>) => {
  const others = groupMembers.length - MOST_PICTURES;
  return (
    <Box flexDirection="row" marginRight={12}>
      {groupMembers.slice(0, MOST_PICTURES).map(({ avatar }, position) => (
        <Box key={position} marginRight={-6}>
          <GSUserAvatarIcon
            avatar={avatar}
            size={SIZE}
            borderWidth={1}
            borderColor={themeColors.surfacePrimary}
          />
        </Box>
      ))}
      {others > 0 ? (
        <Center width={SIZE} height={SIZE} borderRadius={SIZE / 2} backgroundColor={themeColors.primary10}>
          <Text bold size={10} lineHeight={16} color={themeColors.primary100}>
            {others}
          </Text>
        </Center>
      ) : null}
    </Box>
  );
};

/** How many are in a group: the faces of the first, and whom one knows. */
export const GSMembersQuantity = ({ groupMembers, isNamed = false, ...row }: GSMembersQuantityProps) => {
  const { t } = useTranslation();
  const name = groupMembers[0]?.fullName ?? '';
  const count = groupMembers.length - 1;
  return (
    <Box flexDirection="row" alignItems="center" {...row}>
      <MemberImages groupMembers={groupMembers} />
      {isNamed && groupMembers.length > 0 ? (
        <Text flexShrink={1} numberOfLines={2} color={themeColors.text70}>
          {count > 0
            ? t('find_groups_friends.quantity_members', { name, count })
            : t('find_groups_friends.quantity_member', { name })}
        </Text>
      ) : null}
    </Box>
  );
};
