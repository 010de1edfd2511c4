import { Fragment, useEffect, useRef, useState, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN, inDong } from '@/core/utils';
import {
  Box,
  Image,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  SwipePages,
  Text,
  WPlaceholder,
  WTabBar,
} from '@/libs/ui';
import { RefereeList } from './RefereeList';
import { useRefereeTotals } from './useRefereeTotals';

const ID = 'referee_history_screen';
const ICON = 'static/mavelo-apps-v2/referral/reward_icon.png';
const SCROLL_STEP = 80;

const TABS = [
  { key: 'all', title: 'referral_history.all', statuses: undefined },
  { key: 'notInvest', title: 'referral_history.not_invest', statuses: ['NEW'] },
  { key: 'pending', title: 'referral_history.pending', statuses: ['PENDING'] },
  { key: 'fulfilled', title: 'referral_history.fulfilled', statuses: ['FULFILLED', 'PARTIAL_FULFILLED'] },
  { key: 'failed', title: 'referral_history.failed', statuses: ['FAILED'] },
] as const;

const RewardCard = ({ amount, isLoading }: { amount?: number | null; isLoading: boolean }) => {
  const { t } = useTranslation();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      margin={SCREEN_PADDING_HORIZONTAL}
      marginTop={8}
      padding={16}
      borderRadius={16}
      backgroundColor={themeColors.primary5}
    >
      <Box flex={1}>
        <Text color={themeColors.text70}>{t('referral_history.reward_received')}</Text>
        {isLoading ? (
          <Box height={34} justifyContent="center">
            <WPlaceholder width="60%" height={24} />
          </Box>
        ) : (
          <Text bold size={24} lineHeight={34} color={themeColors.primary100}>
            {inDong(amount, 'never')}
          </Text>
        )}
      </Box>
      <Image source={{ uri: fromCDN(ICON) }} width={64} height={64} resizeMode="contain" />
    </Box>
  );
};

/** Keeps the chosen tab in sight. */
const useTabScroll = (index: number) => {
  const bar = useRef<ComponentRef<typeof ScrollView>>(null);
  useEffect(() => {
    if (index === TABS.length - 1) bar.current?.scrollToEnd({ animated: true });
    else bar.current?.scrollTo({ x: index * SCROLL_STEP, animated: true });
  }, [index]);
  return bar;
};

/** Whom the customer has brought, and what it has earned. */
export const RefereeHistoryScreen = () => {
  const { t } = useTranslation();
  const { isLoading, rewards, counts } = useRefereeTotals();
  const [index, setIndex] = useState(0);
  const [opened, setOpened] = useState([0]);
  if (!opened.includes(index)) setOpened([...opened, index]);
  const bar = useTabScroll(index);
  const routes = TABS.map(({ key, title }) => ({
    key,
    title: t(title, key === 'all' ? undefined : { total: counts[key] ?? '--' }),
  }));
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('referral.follow')} testIDScreen={ID} />
      <RewardCard amount={rewards} isLoading={isLoading && typeof rewards !== 'number'} />
      <Text bold size={16} lineHeight={24} marginBottom={8} marginLeft={SCREEN_PADDING_HORIZONTAL}>
        {t('referral_history.referral_list')}
      </Text>
      <WTabBar ref={bar} slideTab navigationState={{ index, routes }} setIndex={setIndex} testIDScreen={ID} />
      <SwipePages index={index} onChangeIndex={setIndex}>
        {TABS.map(({ key, statuses }, place) => (
          <Fragment key={key}>
            {opened.includes(place) ? <RefereeList statuses={statuses && [...statuses]} /> : null}
          </Fragment>
        ))}
      </SwipePages>
    </Box>
  );
};
