import { BellIcon } from 'phosphor-react-native/src/icons/Bell';
import { BellRingingIcon } from 'phosphor-react-native/src/icons/BellRinging';
import type { GSCampaign } from '@/core/group-saving';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { isReminded, updateGSreminder } from '@/core/state/slices/gsReminder';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { formatDayInVietnam } from '@/core/utils';
import { Box, Caption, HStack, Text, TouchArea } from '@/libs/ui';

interface GSCampaignReminderProps {
  item: GSCampaign;
  testIDScreen: string;
}

const useReminder = ({ pid, name }: GSCampaign) => {
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const campaignPid = pid ?? '';
  const userId = useAppSelector(({ user }) => user?.id) ?? '';
  const reminder = { campaignPid, userId };
  const isSet = useAppSelector(({ gsReminder }) => isReminded(gsReminder.gsReminder, reminder));
  const remindUpcomingCampaign = () => {
    dispatch(updateGSreminder(reminder));
    logEvent('remind_upcoming_campaigns', { campaign_id: campaignPid, campaign_name: name ?? '' });
  };
  return { isSet, remindUpcomingCampaign };
};

/** A campaign that opens later, and can be waited for. */
export const GSCampaignReminder = ({ item, testIDScreen }: GSCampaignReminderProps) => {
  const { t } = useTranslation();
  const { isSet, remindUpcomingCampaign } = useReminder(item);
  const colour = isSet ? themeColors.primary100 : themeColors.iconInButton;
  const Bell = isSet ? BellRingingIcon : BellIcon;
  return (
    <Box width={250} padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
      <Text bold size={16} lineHeight={24} numberOfLines={2}>
        {item.name}
      </Text>
      <HStack marginTop={16}>
        <TouchArea
          testID={`${testIDScreen}.reminder_${item.pid}.touch_area`}
          flexDirection="row"
          alignItems="center"
          gap={6}
          paddingHorizontal={12}
          paddingVertical={8}
          borderRadius={100}
          backgroundColor={isSet ? themeColors.primary10 : themeColors.primary100}
          onPress={remindUpcomingCampaign}
        >
          <Bell size={16} color={colour} weight={isSet ? 'fill' : 'regular'} />
          <Text semiBold size={12} lineHeight={18} color={colour}>
            {t(isSet ? 'gs_campaign_list.reminded' : 'gs_campaign_list.remind')}
          </Text>
        </TouchArea>
        <Box alignItems="flex-end">
          <Caption>{t('gs_campaign_list.start_campaign')}</Caption>
          <Text bold>{formatDayInVietnam(item.groupCreationStartDate)}</Text>
        </Box>
      </HStack>
    </Box>
  );
};
