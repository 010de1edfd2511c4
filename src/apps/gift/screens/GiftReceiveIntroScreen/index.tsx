import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  CloseCircle,
  Box,
  InfinityLoading,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  UnseenTitle,
  WListState,
  WSubmitButton,
} from '@/libs/ui';
import { GiftPages } from '../../components/GiftPages';
import { GiftPreview } from './GiftPreview';
import { useReceiving } from './useReceiving';

const ID = 'gift_receive_intro_screen';
const PADDING = { padding: SCREEN_PADDING_HORIZONTAL };

type Receiving = ReturnType<typeof useReceiving>;

const Gifts = (receiving: Receiving) => {
  const { t } = useTranslation();
  const { isLink, gifts, error } = receiving;
  if (!gifts?.length)
    return (
      <WListState
        state={receiving.state}
        what={t('gift_receive_intro.gift')}
        emptyMessage={t(isLink ? 'gift_receive_intro.no_gift_in_link' : 'gift_receive_intro.no_gifts')}
        onRetry={receiving.retry}
        margin={SCREEN_PADDING_HORIZONTAL}
        testIDScreen={ID}
      />
    );
  const [first] = gifts;
  if (isLink && first)
    return (
      <ScrollView contentContainerStyle={PADDING}>
        <GiftPreview
          data={first}
          isExpired={receiving.isExpired}
          isPhoneNotMatch={receiving.isPhoneNotMatch}
          error={error && t(error)}
        />
      </ScrollView>
    );
  return (
    <GiftPages dotsAbove>
      {gifts.map((gift) => (
        <Box key={gift.id} style={StyleSheet.absoluteFill}>
          <ScrollView contentContainerStyle={PADDING}>
            <GiftPreview data={gift} />
          </ScrollView>
        </Box>
      ))}
    </GiftPages>
  );
};

const labelFor = ({ isLink, isClaimed, gifts = [] }: Receiving) => {
  if (isLink) return isClaimed ? 'gift_receive_intro.show_gift' : 'gift_receive_intro.confirm';
  return (gifts?.length ?? 0) > 1 ? 'gift_receive_intro.claim_all' : 'gift_receive_intro.confirm';
};

/** A gift, or several, before they are claimed. */
export const GiftReceiveIntroScreen = () => {
  const { t } = useTranslation();
  const receiving = useReceiving();
  const { state, gifts, isExpired, isPhoneNotMatch, isConfirming } = receiving;
  if (state === 'loading')
    return <InfinityLoading content={t('common.infinity_loading')} testIDScreen={ID} />;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <UnseenTitle>{t('gift_receive_intro.gift')}</UnseenTitle>
      <NavigationBar
        left={null}
        right={<CloseCircle onPress={receiving.close} testIDScreen={ID} />}
        testIDScreen={ID}
      />
      <Box flex={1}>
        <Gifts {...receiving} />
      </Box>
      {gifts?.length ? (
        <WSubmitButton
          separateLine
          label={t(labelFor(receiving))}
          accessibilityLabel="confirm_gift"
          testIDScreen={ID}
          disabled={isExpired || isPhoneNotMatch}
          loading={isConfirming}
          onPress={() => void receiving.confirm()}
        />
      ) : null}
    </Box>
  );
};
