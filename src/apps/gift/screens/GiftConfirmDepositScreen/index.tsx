import { goBack, navigate } from '@/core/navigation';
import { useIsPremium } from '@/core/state';
import type { GiftPurchaseInfo } from '@/core/state/slices/gift';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong, nationalNumber } from '@/core/utils';
import {
  CloseCircle,
  Box,
  Button,
  getWidth,
  Image,
  Loading,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WInfoBox,
  WInfoBoxItem,
  WUnclearResult,
  WFooter,
} from '@/libs/ui';
import { ProcessSteps } from './ProcessSteps';
import { useBuyGift } from './useBuyGift';

const ID = 'gift_confirm_deposit_screen';
const CARD_WIDTH = getWidth(50);

const Facts = ({ name, phone, email, amount }: GiftPurchaseInfo) => {
  const { t } = useTranslation();
  const rows = [
    [t('gift_confirm_deposit.send_to'), name],
    [t('gift_confirm_deposit.phone'), nationalNumber(phone)],
    ...(email ? [[t('gift_confirm_deposit.email'), email]] : []),
    [t('gift_confirm_deposit.product'), t('gift_confirm_deposit.flexible_saving')],
    [t('gift_confirm_deposit.gift_value'), inDong(amount)],
  ];
  return (
    <WInfoBox>
      {rows.map(([label, text]) => (
        <WInfoBoxItem
          key={label}
          leftComponent={{ top: { text: label } }}
          rightComponent={{ top: { text } }}
        />
      ))}
    </WInfoBox>
  );
};

const Buttons = ({
  info,
  onPressBuyGift,
}: Pick<ReturnType<typeof useBuyGift>, 'info' | 'onPressBuyGift'>) => {
  const { t } = useTranslation();
  const { amount, note: message, name: receiverName, theme } = info;
  return (
    <WFooter flexDirection="row" gap={12} separateLine>
      <Button
        flex={1}
        variation="secondary"
        label={t('gift_confirm_deposit.see_card')}
        accessibilityLabel="see_card"
        testIDScreen={ID}
        onPress={() =>
          navigate('GiftReviewCard', {
            amount,
            message,
            receiverName,
            themeUrl: theme?.themeUrl ?? undefined,
          })
        }
      />
      <Button
        flex={1}
        label={t('gift_confirm_deposit.buy_gift')}
        accessibilityLabel="buy_gift"
        testIDScreen={ID}
        onPress={onPressBuyGift}
      />
    </WFooter>
  );
};

/** The whole gift at a glance, before it is bought. */
export const GiftConfirmDepositScreen = () => {
  const { t } = useTranslation();
  const isPremium = useIsPremium();
  const { info, isUnclear, isPlacing, ...gift } = useBuyGift();
  if (isUnclear)
    return (
      <Box flex={1} backgroundColor={themeColors.background700}>
        <WUnclearResult
          title={t('gift_confirm_deposit.unclear_title')}
          description={t('gift_confirm_deposit.unclear_description')}
          label={t('gift_confirm_deposit.see_gifts')}
          accessibilityLabel="see_gifts"
          testIDScreen={ID}
          onPress={gift.seeGifts}
        />
      </Box>
    );
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <Box
        backgroundColor={isPremium ? themeColors.surfacePrimary : themeColors.primary100}
        paddingBottom={20}
      >
        <NavigationBar
          transparent
          left={null}
          right={<CloseCircle isLight tapId="close" onPress={goBack} testIDScreen={ID} />}
          testIDScreen={ID}
        />
        <ProcessSteps />
      </Box>
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 16 }}>
        {info.theme?.themeUrl ? (
          <Image
            source={{ uri: info.theme.themeUrl }}
            width={CARD_WIDTH}
            height={(CARD_WIDTH * 3) / 2}
            borderRadius={16}
            alignSelf="center"
          />
        ) : null}
        <Text role="heading" textAlign="center" color={themeColors.text70}>
          {t('gift_confirm_deposit.sub_title')}
        </Text>
        <Facts {...info} />
      </ScrollView>
      <Buttons info={info} onPressBuyGift={gift.onPressBuyGift} />
      <Loading loading={isPlacing} message={t('gift_confirm_deposit.preparing')} testIDScreen={ID} />
    </Box>
  );
};
