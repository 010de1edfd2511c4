import { GearIcon } from 'phosphor-react-native/src/icons/Gear';
import { UserCircleGearIcon } from 'phosphor-react-native/src/icons/UserCircleGear';
import { useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import {
  Box,
  FlashList,
  Loading,
  NavigationBar,
  RefreshControl,
  RichText,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  WConfirmModal,
  WListState,
  type BottomSheetRef,
} from '@/libs/ui';
import type { GroupMember } from '../../api/groups';
import { GSUserAvatarIcon } from '../../components/GSUserAvatarIcon';
import { BottomSheetGroupSetting } from './BottomSheetGroupSetting';
import { useMembers } from './useMembers';

const ID = 'gs_member_deposit_list_screen';

interface MemberRowProps {
  member: GroupMember;
  isAdmin: boolean;
  /** Only the administrator can do something about others. */
  onManage?: () => void;
}

const MemberRow = ({ member, isAdmin, onManage }: MemberRowProps) => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center" paddingVertical={12}>
      <GSUserAvatarIcon avatar={member.avatar} />
      <Box flex={1} marginHorizontal={12}>
        <Box flexDirection="row" alignItems="center" gap={6}>
          <Text bold numberOfLines={1} flexShrink={1}>
            {member.fullName}
          </Text>
          {isAdmin ? <UserCircleGearIcon size={18} color={themeColors.primary100} /> : null}
        </Box>
        <Text bold color={themeColors.primary100}>
          {member.balance ? inDong(member.balance) : t('gs_member_deposit_list.non_saving')}
        </Text>
      </Box>
      {onManage ? (
        <TouchArea
          testID={`${ID}.setting_${member.uid}.touch_area`}
          tapId={`setting-${member.uid}`}
          spokenLabel={t('group_details.options')}
          hitSlop={{ top: 20, right: 20, bottom: 20, left: 20 }}
          onPress={onManage}
        >
          <GearIcon size={20} color={themeColors.text70} />
        </TouchArea>
      ) : null}
    </Box>
  );
};

/** What each member has saved, and what the administrator can do. */
export const GSMemberDepositListScreen = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetRef>(null);
  const view = useMembers();
  const { selected, transferQuestion, removalQuestion } = view;
  const about = { name: selected?.fullName ?? '' };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('gs_member_deposit_list.title')} testIDScreen={ID} />
      <FlashList
        data={view.members}
        keyExtractor={({ pid }, index) => `${pid}_${index}`}
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingBottom: bottom + 24 }}
        refreshControl={<RefreshControl refreshing={view.refreshing} onRefresh={view.refresh} />}
        ListEmptyComponent={
          <WListState
            state={view.state}
            what={t('gs_member_deposit_list.members')}
            onRetry={view.retry}
            testIDScreen={ID}
          />
        }
        renderItem={({ item }) => (
          <MemberRow
            member={item}
            isAdmin={view.isAdmin(item)}
            onManage={
              view.canManage && !view.isAdmin(item)
                ? () => {
                    view.select(item);
                    sheet.current?.present();
                  }
                : undefined
            }
          />
        )}
      />
      <BottomSheetGroupSetting
        ref={sheet}
        canDelete={!selected?.balance}
        onPressTransfer={transferQuestion.onShow}
        onPressRemove={removalQuestion.onShow}
      />
      <WConfirmModal
        visible={transferQuestion.isVisible}
        title={t('gs_member_deposit_list.transfer_title')}
        content={<RichText text="gs_member_deposit_list.transfer_description" values={about} />}
        leftLabel={t('gs_member_deposit_list.cancel')}
        rightLabel={t('gs_member_deposit_list.accept')}
        accessibilityLabel="accept_transfer"
        leftId="cancel_transfer"
        rightId="accept_transfer"
        onDismiss={transferQuestion.onHide}
        onAgree={view.transfer}
      />
      <WConfirmModal
        visible={removalQuestion.isVisible}
        title={t('gs_member_deposit_list.remove_title')}
        content={<RichText text="gs_member_deposit_list.remove_description" values={about} />}
        leftLabel={t('gs_member_deposit_list.cancel')}
        rightLabel={t('gs_member_deposit_list.accept')}
        accessibilityLabel="accept_remove"
        leftId="cancel_remove"
        rightId="cancel_accept"
        onDismiss={removalQuestion.onHide}
        onAgree={view.remove}
      />
      <Loading loading={view.isBusy} testIDScreen={ID} />
    </Box>
  );
};
