import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { STUserFunctionStatusType } from '@/core/constants/stock';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import {
  handleLogicAfterCreateFrsAccount,
  openFRSAccount,
  stockCreateFRSAccountFlow,
  useAccountStates,
  useUserSavingBalance,
} from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { Box, STCheckSuccess, STGuideVideo, STText } from '@/libs/ui';
import { useRewardedSteps, useStockWalkthrough } from '../../api/walkthrough';
import type { WalkthroughStep } from '../../logic/walkthrough';
import { WalkthroughDepositSheet } from './WalkthroughDepositSheet';
import { WalkthroughItem } from './WalkthroughItem';

const FROM = 'STHomeScreen';

const useSteps = (refreshing: boolean) => {
  const { getUserFunctionStatus, markUserHasCompleteOnboarding, userState } = useStockWalkthrough();
  const { getStockUserRewards, rewardedSteps } = useRewardedSteps();
  const { getUserSavingBalance, userSavingBalance } = useUserSavingBalance();
  const { own } = useAccountStates(['own']);
  const isKnown = own !== 'unknown';
  const hasAccount = own === 'ready';
  const hasPinCode = useAppSelector((state) => !!state.user?.has_pin_code);
  const [steps, setSteps] = useState<WalkthroughStep[]>([]);

  const load = useCallback(async () => {
    // Customers who may have an account are not led to opening one.
    if (!isKnown) return;
    void getUserSavingBalance();
    void getStockUserRewards();
    const read = await getUserFunctionStatus({ hasAccount, hasPinCode });
    if (read) setSteps(read);
  }, [getUserSavingBalance, getStockUserRewards, getUserFunctionStatus, isKnown, hasAccount, hasPinCode]);
  useFocusEffect(
    useCallback(() => {
      if (!refreshing) void load();
    }, [load, refreshing]),
  );

  const isDone = steps.length > 0 && steps.every(({ isCompleted }) => isCompleted);
  const isNewlyDone = isDone && userState?.has_completed_walk_through === false;
  useEffect(() => {
    if (isNewlyDone) markUserHasCompleteOnboarding();
  }, [isNewlyDone, markUserHasCompleteOnboarding]);
  const isOver = !steps.length || !!userState?.has_completed_walk_through;
  return { steps, isDone, isOver, rewardedSteps, userSavingBalance };
};

const Done = () => {
  const { t } = useTranslation();
  return (
    <Box alignItems="center" gap={8} paddingVertical={12}>
      <STCheckSuccess size={64} />
      <STText textAlign="center">{t('stock.homepage.walkthrough.done_description')}</STText>
    </Box>
  );
};

/** Leads a newcomer to a first stock, step by step. */
export const STWalkthrough = ({ refreshing }: { refreshing: boolean }) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { steps, isDone, isOver, rewardedSteps, userSavingBalance } = useSteps(refreshing);
  const [isDepositing, setIsDepositing] = useState(false);
  const [guide, setGuide] = useState<WalkthroughStep>();
  if (isOver) return null;

  const onAgree = async ({ email }: { email: string }) => {
    if (await openFRSAccount(email)) await handleLogicAfterCreateFrsAccount({ fromScreen: FROM });
  };
  const actions: Record<STUserFunctionStatusType, () => void> = {
    OPEN_MAVELO_ACCOUNT: () => stockCreateFRSAccountFlow.start({ onAgree, fromScreen: FROM }),
    SETUP_PIN: () => navigate('CreatePinCodeScreen', { flow: 'stock' }),
    DEPOSIT_FRS_ACCOUNT: () => setIsDepositing(true),
    BUY_FRS_STOCK: () => navigate('STDiscoveryScreen'),
  };
  const onPressGuide = (step: WalkthroughStep) => {
    if (!step.guideVideo) return;
    logEvent('stock_video_player', { video_title: t(step.guideVideo.title), from_screen: FROM });
    setGuide(step);
  };
  const next = steps.find(({ isCompleted }) => !isCompleted);
  return (
    <Box
      padding={16}
      paddingBottom={8}
      borderBottomWidth={5}
      borderBottomColor={themeColors.sectionHeaderBackground}
      backgroundColor={themeColors.background700}
    >
      <STText bold size={16} lineHeight={24} marginBottom={8}>
        {t('stock.homepage.walkthrough.section_title')}
      </STText>
      {isDone ? (
        <Done />
      ) : (
        steps.map((step, index) => (
          <WalkthroughItem
            key={step.type}
            data={step}
            isNextStep={step === next}
            hasGift={!!step.referenceGiftType && rewardedSteps.includes(step.referenceGiftType)}
            isLastItem={index === steps.length - 1}
            onPress={({ type }) => actions[type]()}
            onPressGuide={onPressGuide}
          />
        ))
      )}
      <WalkthroughDepositSheet
        visible={isDepositing}
        balance={userSavingBalance}
        onClose={() => setIsDepositing(false)}
      />
      <STGuideVideo
        isVisible={!!guide}
        title={guide?.guideVideo ? t(guide.guideVideo.title) : ''}
        source={{ uri: guide?.guideVideo?.url ?? '' }}
        thumbnailUrl={guide?.thumbnailUrl ?? ''}
        onRequestClose={() => setGuide(undefined)}
      />
    </Box>
  );
};
