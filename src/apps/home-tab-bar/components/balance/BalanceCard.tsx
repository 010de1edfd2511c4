import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { useCallback } from 'react';
import { useVisits } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTotalInsurancePolicy } from '@/core/insurance';
import { useAppSelector } from '@/core/state';
import { t, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLatest } from '@/core/utils';
import {
  Box,
  Center,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  WPlaceholderAmounts,
  WRaisedCard,
} from '@/libs/ui';
import { useGetReferralData } from '@/core/referrals';
import { interestColor, useBalance } from '../../logic/useBalance';
import { AIZaloWidget } from './AIZaloWidget';
import { HideSwitch } from './HideSwitch';
import { ReferralSection } from './ReferralSection';
import { StartInvesting } from './StartInvesting';
import { LeftOut } from './LeftOut';
import { UnknownAmounts } from './UnknownAmounts';

export interface BalanceCardProps {
  /** "home_screen" or "portfolio_screen". */
  testIDScreen?: string;
  onPlusPress?: () => void;
  /** What goes with the balance: the chat app's card on the home, the referrals on the portfolio tab. */
  variant?: 'widget' | 'referral';
}

/** What the card needs beside the balance, loaded anew whenever its screen is in focus. */
const useCardData = () => {
  const { totalInsurancePolicy, fetchTotalInsurancePolicy } = useTotalInsurancePolicy();
  const { totalReferralsRewardsAmount, getReferralData } = useGetReferralData();
  const load = useLatest(() => {
    void fetchTotalInsurancePolicy();
    void getReferralData({ variables: { input: { limit: 1, page: 1 } } });
  });
  useVisits(useCallback(() => load.current(), [load]));
  const isInvested = useAppSelector((state) => state.user?.status === 'invested');
  return { isInvested: isInvested || totalInsurancePolicy > 0, rewards: totalReferralsRewardsAmount };
};

const ToPortfolio = () => (
  <TouchArea
    testID="go-to-portfolio"
    spokenLabel={t('common.detail')}
    marginLeft={12}
    onPress={() => navigate('HomeTabBar', { screen: 'PortfolioScreen' })}
  >
    <Center width={28} height={28} borderRadius={14} backgroundColor={themeColors.primary10}>
      <CaretRightIcon size={14} weight="bold" color={themeColors.primary100} />
    </Center>
  </TouchArea>
);

const Amounts = ({ id, hasWayOn }: { id: string; hasWayOn: boolean }) => {
  const { isFirstLoad, isUnknown, isHidden, interest, totalText, interestText, without } = useBalance();
  if (isFirstLoad) return <WPlaceholderAmounts testID={`${id}.balance_card_loading.box`} />;
  if (isUnknown) return <UnknownAmounts />;
  return (
    <>
      <Box flexDirection="row" alignItems="center" marginTop={4}>
        <Text
          bold
          size={30}
          lineHeight={40}
          flexShrink={1}
          numberOfLines={1}
          adjustsFontSizeToFit
          testID={`${id}.balance_value.text`}
        >
          {totalText}
        </Text>
        {hasWayOn ? <ToPortfolio /> : null}
      </Box>
      <Text
        bold
        size={16}
        lineHeight={24}
        color={isHidden ? themeColors.text100 : interestColor(interest)}
        testID={`${id}.interest_value.text`}
      >
        {interestText}
      </Text>
      <LeftOut partners={without} />
    </>
  );
};

/** What the customer holds in total, and what it has earned; or the invitation to start. */
export const BalanceCard = ({ testIDScreen: id = '', onPlusPress, variant = 'widget' }: BalanceCardProps) => {
  const { t } = useTranslation();
  const { isInvested, rewards } = useCardData();
  const { total, interest } = useBalance();
  return (
    <Box marginHorizontal={SCREEN_PADDING_HORIZONTAL}>
      <WRaisedCard>
        {isInvested ? (
          <>
            <Box flexDirection="row" alignItems="center" justifyContent="space-between">
              <Text color={themeColors.text60} testID={`${id}.invested_card_title.text`}>
                {t('home.invested_card_title')}
              </Text>
              <HideSwitch
                testID={`${id}.balance_card_eye.touch_area`}
                iconTestID={`${id}.balance_card_eye.icon`}
              />
            </Box>
            <Amounts id={id} hasWayOn={id !== 'portfolio_screen'} />
            {variant === 'referral' && total > 0 ? (
              <ReferralSection isLoss={interest < 0} rewards={rewards} testIDScreen={id} />
            ) : null}
          </>
        ) : (
          <StartInvesting id={id} onPlusPress={onPlusPress} />
        )}
      </WRaisedCard>
      {isInvested && variant === 'widget' ? <AIZaloWidget marginTop={16} /> : null}
    </Box>
  );
};
