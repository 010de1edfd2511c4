import { DotsThreeIcon } from 'phosphor-react-native/src/icons/DotsThree';
import { useRef } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Button,
  Loading,
  NavigationBar,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  TouchArea,
  WConfirmModal,
  WListState,
  type BottomSheetRef,
  WFooter,
} from '@/libs/ui';
import { GSDescriptionBottomSheet } from '../../components/GSDescriptionBottomSheet';
import { GSDetailSkeleton } from '../../components/GSDetailSkeleton';
import { GSInvitationOptionsBottomSheet } from './GSInvitationOptionsBottomSheet';
import { GSOptionsGroup } from './GSOptionsGroup';
import { Summary } from './Summary';
import { useGroup } from './useGroup';
import { useInviting } from './useInviting';

const ID = 'gs_detail_screen';

/** A group that gathers its members and their money. */
export const GSDetailScreen = () => {
  const { t } = useTranslation();
  const view = useGroup();
  const { group, own } = view;
  const inviting = useInviting(view.groupPid, group);
  const options = useRef<BottomSheetRef>(null);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('group_details.title')}
        onBack={view.close}
        right={
          group ? (
            <TouchArea
              testID={`${ID}.options.touch_area`}
              spokenLabel={t('group_details.options')}
              onPress={() => options.current?.present()}
            >
              <DotsThreeIcon size={24} weight="bold" color={themeColors.text100} />
            </TouchArea>
          ) : null
        }
        testIDScreen={ID}
      />
      <ScrollView
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}
        refreshControl={<RefreshControl refreshing={view.refreshing} onRefresh={view.refresh} />}
      >
        {group ? (
          <Summary
            group={group}
            rate={view.rate}
            savers={view.savers}
            saved={own?.balance}
            testIDScreen={ID}
          />
        ) : (
          <WListState
            state={view.state}
            what={t('group_details.group')}
            placeholder={<GSDetailSkeleton />}
            onRetry={view.retry}
            testIDScreen={ID}
          />
        )}
      </ScrollView>
      {own ? (
        <WFooter flexDirection="row" gap={12}>
          <Button
            flex={1}
            variation="secondary"
            label={t('group_details.invite')}
            accessibilityLabel="invite"
            testIDScreen={ID}
            onPress={inviting.invite}
          />
          <Button
            flex={1}
            label={t('group_details.deposit')}
            accessibilityLabel="deposit"
            testIDScreen={ID}
            onPress={view.startDeposit}
          />
        </WFooter>
      ) : null}
      <GSInvitationOptionsBottomSheet
        ref={inviting.ways}
        onInviteByPhone={inviting.handleInviteByPhone}
        onInviteByLink={inviting.inviteByLink}
      />
      <GSDescriptionBottomSheet
        ref={inviting.question}
        testIDScreen={ID}
        onPress={inviting.handleAskContactsPermission}
      />
      <GSOptionsGroup
        ref={options}
        disabledLeaveGroup={!own || !!own.balance}
        hasPaidIn={!!own?.balance}
        onLeaveGroup={view.question.onShow}
      />
      <WConfirmModal
        visible={view.question.isVisible}
        title={t('group_details.leave_title')}
        content={t('group_details.leave_content')}
        rightLabel={t('bottom_sheet_group_details.leave_group')}
        accessibilityLabel="agree-leave"
        onDismiss={view.question.onHide}
        onAgree={view.leave}
      />
      <Loading loading={view.isLeaving} testIDScreen={ID} />
    </Box>
  );
};
