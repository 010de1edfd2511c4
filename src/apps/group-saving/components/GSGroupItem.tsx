import { useInterestRateString } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Box, Caption, HStack, Text, TouchArea } from '@/libs/ui';
import type { OwnGroup } from '../api/groups';
import { GSMembersQuantity } from './GSMembersQuantity';

interface GSGroupItemProps {
  group: OwnGroup;
  testIDScreen?: string;
}

/** One of the customer's groups, with what they have in it. */
export const GSGroupItem = ({ group, testIDScreen = '' }: GSGroupItemProps) => {
  const { t } = useTranslation();
  const { pid, name, status, members, campaign } = group;
  const rate = useInterestRateString(group.interestRate);
  const open = () =>
    navigate(status === 'active' ? 'GSActiveGroupDetailsScreen' : 'GSDetailScreen', { groupPid: pid ?? '' });
  return (
    <TouchArea
      testID={`${testIDScreen}.group_${pid}.touch_area`}
      label={name ?? ''}
      padding={16}
      borderRadius={16}
      backgroundColor={themeColors.surfacePrimary}
      onPress={open}
    >
      <HStack>
        <Text bold size={16} lineHeight={24} numberOfLines={1} flex={1} marginRight={12}>
          {name}
        </Text>
        <GSMembersQuantity groupMembers={members ?? []} />
      </HStack>
      <Text color={themeColors.text70}>{campaign?.name}</Text>
      <Box marginTop={12} paddingTop={12} borderTopWidth={1} borderTopColor={themeColors.breakLine}>
        <HStack>
          <Caption>{t('join_group.group_profit_amount')}</Caption>
          <Caption>{t('join_group.group_profit_des')}</Caption>
        </HStack>
        <HStack>
          <Text bold>{inDong(group.balance)}</Text>
          <Text bold color={themeColors.interestColor}>
            {rate}
          </Text>
        </HStack>
      </Box>
    </TouchArea>
  );
};
