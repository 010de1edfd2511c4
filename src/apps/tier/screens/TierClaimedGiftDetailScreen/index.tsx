import { WarningIcon } from 'phosphor-react-native/src/icons/Warning';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { UrboxLogo } from '@/assets/icons/UrboxLogo';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { navigate, useRouteParams } from '@/core/navigation';
import { Trans, useTranslation } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';
import { readStateOf } from '@/core/utils';
import {
  Box,
  Center,
  getWidth,
  HStack,
  Image,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WLink,
  WListState,
  WPlaceholder,
} from '@/libs/ui';
import { useVoucher, type VoucherDetail } from '../../api/vouchers';
import { ExpiryBadge } from '../../components/ExpiryBadge';
import { GiftPicture } from '../../components/GiftPicture';
import { getGiftExpiredStatus } from '../../logic/expiry';
import { CodeLine } from './CodeLine';

const ID = 'tier_claimed_gift_detail_screen';
const CODE_WIDTH = getWidth(100) / 2.5;

const SMALL = { size: 12, lineHeight: 18 };

interface NoteProps {
  i18nKey: `tier_claimed_gift_detail.${'do_not_provide_screen_capture' | 'pin_series' | 'expiration_date' | 'hotline'}`;
  value?: string;
}

/** A small text, in which the server may mark a warning or the support line. */
const Note = ({ i18nKey, value }: NoteProps) => (
  <Text {...SMALL} textAlign="center" color={themeColors.text70}>
    <Trans
      i18nKey={i18nKey}
      values={{ value }}
      components={{
        bold: <Text bold {...SMALL} />,
        warning: <Text {...SMALL} color={themeColors.destructiveText} />,
        hotline: <Text {...SMALL} color={themeColors.primary100} />,
      }}
    />
  </Text>
);

const Notes = ({ voucher }: { voucher: VoucherDetail }) => {
  const { data } = useSubscriberDocument<{ hotline: string }>(DocumentPath.configs_urbox);
  const number = voucher.pin ?? voucher.serial;
  const { expiredDate } = getGiftExpiredStatus(voucher.expired);
  return (
    <Box gap={6} marginTop={16}>
      <HStack gap={6} justifyContent="center" alignItems="center">
        <WarningIcon size={16} color={themeColors.warning100} />
        <Note i18nKey="tier_claimed_gift_detail.do_not_provide_screen_capture" />
      </HStack>
      {number ? <Note i18nKey="tier_claimed_gift_detail.pin_series" value={number} /> : null}
      {expiredDate ? <Note i18nKey="tier_claimed_gift_detail.expiration_date" value={expiredDate} /> : null}
      {data.hotline ? <Note i18nKey="tier_claimed_gift_detail.hotline" value={data.hotline} /> : null}
    </Box>
  );
};

const Voucher = ({ voucher }: { voucher: VoucherDetail }) => {
  const { t } = useTranslation();
  const { ubGift, codeImage, code, expired } = voucher;
  const { isExpired } = getGiftExpiredStatus(expired);
  const showGift = () =>
    navigate('TierGiftDetailScreen', {
      giftId: ubGift?.pid ?? '',
      source: ubGift?.brand ?? '',
      canBuy: false,
    });
  return (
    <Box padding={16} borderRadius={20} backgroundColor={themeColors.surfacePrimary}>
      <GiftPicture url={ubGift?.image} borderRadius={12} />
      <Text bold size={18} lineHeight={26} numberOfLines={2} textAlign="center" marginTop={12}>
        {ubGift?.title}
      </Text>
      <Center marginTop={4}>
        <WLink
          label={t('tier_claimed_gift_detail.promotion_detail')}
          accessibilityLabel="promotion-detail"
          testID={`${ID}.promotion.touch_area`}
          onPress={showGift}
        />
      </Center>
      <Box marginVertical={16} borderTopWidth={1} borderStyle="dashed" borderColor={themeColors.text20} />
      <Center gap={4}>
        <UrboxLogo width={80} height={32} />
        <Text color={themeColors.text70}>{t('tier_claimed_gift_detail.gift_code')}</Text>
        <CodeLine code={isExpired ? undefined : (code ?? undefined)} />
        {codeImage && !isExpired ? (
          <Box
            width={CODE_WIDTH}
            aspectRatio={ubGift?.codeDisplay === 'Bar code' ? 2 : 1}
            marginVertical={8}
            borderRadius={12}
            overflow="hidden"
            backgroundColor={colorSet.white}
          >
            <Image source={{ uri: codeImage }} width="100%" height="100%" resizeMode="contain" />
          </Box>
        ) : null}
      </Center>
      <ExpiryBadge expired={expired} />
      <Notes voucher={voucher} />
    </Box>
  );
};

/** A voucher as the shop sees it. */
export const TierClaimedGiftDetailScreen = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { transactionId = '' } = useRouteParams('TierClaimedGiftDetailScreen');
  const { voucher, loading, refetch } = useVoucher(transactionId);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('tier_claimed_gift_detail.title')} testIDScreen={ID} />
      <ScrollView
        contentContainerStyle={{
          padding: SCREEN_PADDING_HORIZONTAL,
          paddingTop: 8,
          paddingBottom: bottom + 24,
        }}
      >
        {voucher ? (
          <Voucher voucher={voucher} />
        ) : (
          <WListState
            state={readStateOf(voucher, loading)}
            what={t('tier_claimed_gift_detail.voucher')}
            placeholder={<WPlaceholder height={480} radius={16} />}
            onRetry={() => void refetch()}
            testIDScreen={ID}
          />
        )}
      </ScrollView>
    </Box>
  );
};
