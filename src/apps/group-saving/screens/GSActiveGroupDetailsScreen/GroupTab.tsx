import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { PencilSimpleIcon } from 'phosphor-react-native/src/icons/PencilSimple';
import { useRef } from 'react';
import { useInterestRateString } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { inDong } from '@/core/utils';
import { Box, HStack, Text, TouchArea, type BottomSheetRef } from '@/libs/ui';
import type { ActiveGroup, GroupAccount } from '../../api/groups';
import { GSMemberListing } from '../../components/GSMemberListing';
import { GSRolloverMethodBottomSheet } from './GSRolloverMethodBottomSheet';

export interface TabProps {
  group: ActiveGroup;
  /** The customer's own. */
  account?: GroupAccount;
  reload: () => void;
  testIDScreen: string;
}

interface RowProps {
  label: string;
  value?: string | null;
  /** Says what a press does, where it does not just open what is named. */
  action?: string;
  name: string;
  onPress?: () => void;
}

const Row = ({ label, value, action, name, onPress }: RowProps) => (
  <TouchArea
    testID={name}
    flexDirection="row"
    alignItems="center"
    marginTop={8}
    padding={16}
    borderRadius={12}
    backgroundColor={themeColors.surfacePrimary}
    disabled={!onPress}
    onPress={onPress}
  >
    <Box flex={1}>
      <Text color={themeColors.text70}>{label}</Text>
      <Text bold numberOfLines={2}>
        {value ?? '--'}
      </Text>
    </Box>
    {onPress && action ? (
      <Text semiBold color={themeColors.primary100}>
        {action}
      </Text>
    ) : null}
    {onPress && !action ? <CaretRightIcon size={16} color={themeColors.text60} /> : null}
  </TouchArea>
);

const useRollover = ({ group, reload }: TabProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const sheet = useRef<BottomSheetRef>(null);
  const { pid, name, campaign, expectedRolloverMethod: method } = group;
  const onUpdateSuccess = (chosen: string) => {
    sheet.current?.close();
    logEvent('gs_set_rollover_method', {
      group_id: pid ?? '',
      campaign_id: campaign?.pid ?? '',
      campaign_name: campaign?.name ?? '',
      group_name: name ?? '',
      method: chosen,
    });
    reload();
  };
  const text = method === 'extend_group' ? 'rollover_method.extend_group' : 'rollover_method.dismiss_group';
  return { sheet, method, text: method ? t(text) : undefined, onUpdateSuccess };
};

/** The group as a whole: its members, its money, and what becomes of it. */
export const GroupTab = (props: TabProps) => {
  const { t } = useTranslation();
  const { group, account, testIDScreen: id } = props;
  const { campaign, members } = group;
  const groupPid = group.pid ?? '';
  const rollover = useRollover(props);
  const edit = () =>
    navigate('GSCreateGroupScreen', {
      isCreate: false,
      groupName: group.name ?? '',
      groupPid,
      groupImage: group.image ?? '',
      campaign_id: campaign?.pid ?? '',
    });
  const openCampaign = () =>
    navigate('GSLandingPageScreen', {
      showNextButton: false,
      campaignPid: campaign?.pid ?? '',
      campaignName: campaign?.name ?? '',
      campaignImage: campaign?.image ?? '',
    });
  return (
    <>
      <HStack>
        <Text bold size={20} lineHeight={28} flex={1} marginRight={12}>
          {group.name}
        </Text>
        <TouchArea
          testID={`${id}.edit.touch_area`}
          label="go-to-edit"
          tapId="go-to-edit"
          spokenLabel={t('group_details.edit')}
          onPress={edit}
        >
          <PencilSimpleIcon size={20} color={themeColors.primary100} />
        </TouchArea>
      </HStack>
      {members ? (
        <>
          <Text bold size={16} lineHeight={24} marginTop={16}>
            {t('group_details.group_member', { size: members.length })}
          </Text>
          <GSMemberListing members={members} testIDScreen={id} />
        </>
      ) : null}
      <Text bold size={16} lineHeight={24} marginTop={24}>
        {t('group_details.group_active_info')}
      </Text>
      <Row
        name={`${id}.rate.touch_area`}
        label={t('group_details.profit')}
        value={useInterestRateString(account?.interestRate)}
      />
      <Row
        name={`${id}.members.touch_area`}
        label={t('group_details.total_group_amount')}
        value={inDong(group.totalBalance)}
        onPress={() => navigate('GSMemberDepositListScreen', { groupPid })}
      />
      <Row
        name={`${id}.campaign.touch_area`}
        label={t('group_details.campaign_name')}
        value={campaign?.name}
        onPress={openCampaign}
      />
      <Row
        name={`${id}.rollover.touch_area`}
        label={t('group_details.rollover_method')}
        value={rollover.text}
        action={t('group_details.change')}
        onPress={campaign?.isFreezingTime ? undefined : () => rollover.sheet.current?.present()}
      />
      <GSRolloverMethodBottomSheet
        ref={rollover.sheet}
        method={rollover.method}
        groupPid={groupPid}
        onUpdateSuccess={rollover.onUpdateSuccess}
      />
    </>
  );
};
