import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fullNameOf } from '@/core/utils';
import {
  CloseCircle,
  Box,
  Button,
  Center,
  InfinityLoading,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  Swiper,
  Text,
  UnseenTitle,
} from '@/libs/ui';
import type { ClaimedGift } from '../../api/receiving';
import { GiftClaimedTemplate } from '../../components/GiftClaimedTemplate';
import { PageDots } from '../../components/GiftPages';
import { useClaim } from './useClaim';

const ID = 'gift_claimed_screen';
const goHome = () => navigate('HomeTabBar');

/** One page for each gift. */
const Cards = ({ gifts }: { gifts: ClaimedGift[] }) => {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const receiverName = useAppSelector(({ user }) => fullNameOf(user));
  const [index, setIndex] = useState(0);
  return (
    <Box flex={1}>
      <UnseenTitle>{t('gift_status.claimed')}</UnseenTitle>
      <Swiper
        loop={false}
        style={{ flex: 1 }}
        paginationStyle={{ display: 'none' }}
        onIndexChanged={setIndex}
      >
        {gifts.map((gift) => (
          <Box key={gift.id} style={StyleSheet.absoluteFill}>
            <GiftClaimedTemplate
              id={gift.id ?? ''}
              amount={gift.amount ?? 0}
              message={gift.message ?? ''}
              themeUrl={gift.themeInfo?.themeUrl}
              receiverName={receiverName}
              onBack={goHome}
            />
          </Box>
        ))}
      </Swiper>
      {gifts.length > 1 ? (
        <Box position="absolute" top={top + 14} alignSelf="center" pointerEvents="none">
          <PageDots count={gifts.length} index={index} />
        </Box>
      ) : null}
    </Box>
  );
};

const NotClaimed = ({ state, retry }: { state: 'refused' | 'unclear'; retry: () => void }) => {
  const { t } = useTranslation();
  const isRefused = state === 'refused';
  return (
    <Center flex={1} gap={8} padding={SCREEN_PADDING_HORIZONTAL}>
      <Text bold size={18} lineHeight={26} textAlign="center">
        {t(isRefused ? 'gift_claimed.failed_title' : 'gift_claimed.unclear_title')}
      </Text>
      <Text marginBottom={16} textAlign="center" color={themeColors.text70}>
        {t(isRefused ? 'gift_claimed.failed_description' : 'gift_claimed.unclear_description')}
      </Text>
      <Button
        alignSelf="stretch"
        label={t(isRefused ? 'common.retry' : 'gift_claimed.see_gifts')}
        accessibilityLabel={isRefused ? 'retry' : 'see_gifts'}
        testIDScreen={ID}
        onPress={isRefused ? retry : () => navigate('GiftManagementScreen', { role: 'receiver' })}
      />
    </Center>
  );
};

const NothingWaited = () => {
  const { t } = useTranslation();
  return (
    <Text marginTop={48} textAlign="center" color={themeColors.text70}>
      {t('gift_receive_intro.no_gifts')}
    </Text>
  );
};

/** Puts the gifts that wait into the customer's savings, and shows their cards. */
export const GiftClaimedScreen = () => {
  const { state, gifts, retry } = useClaim();
  if (gifts?.length) return <Cards gifts={gifts} />;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        left={null}
        right={<CloseCircle onPress={goHome} testIDScreen={ID} />}
        testIDScreen={ID}
      />
      {state === 'claiming' ? <InfinityLoading testIDScreen={ID} /> : null}
      {state === 'refused' || state === 'unclear' ? <NotClaimed state={state} retry={retry} /> : null}
      {state === 'claimed' ? <NothingWaited /> : null}
    </Box>
  );
};
