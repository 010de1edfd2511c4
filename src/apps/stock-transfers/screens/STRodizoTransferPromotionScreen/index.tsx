import { useState } from 'react';
import { RodizoSquareLogo } from '@/assets/icons/RodizoSquareLogo';
import { FrsPartnerConvertPromotion } from '@/core/constants/stock';
import { useConversionConfig } from '@/core/securities';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import {
  Box,
  Image,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  STText,
  WListState,
  WSubmitButton,
} from '@/libs/ui';
import { TermsLine } from '../../components/guide/TermsLine';
import { PromotionSelectionItem } from './PromotionSelectionItem';
import { usePromotion } from './usePromotion';

/** The banner's width to its height. */
const BANNER_RATIO = 3.25;

const ID = 'transfer_promotion';
const text = 'stock.rodizo_transfer_promotion';

const Heading = ({ children }: { children: string }) => (
  <STText bold size={16} lineHeight={24}>
    {children}
  </STText>
);

const Promotions = ({ chosen, offered, selected, select }: ReturnType<typeof usePromotion>) => {
  const { t } = useTranslation();
  if (chosen) {
    const { REWARD, FREE_TAX } = FrsPartnerConvertPromotion;
    return (
      <Box gap={12}>
        <Heading>{t(`${text}.your_promotion_you_chose`)}</Heading>
        <PromotionSelectionItem promotion={chosen === REWARD ? REWARD : FREE_TAX} isMarked />
      </Box>
    );
  }
  const isChoice = offered.length > 1;
  return (
    <Box gap={12}>
      <Heading>{t(`${text}.promotion_from_mavelo`)}</Heading>
      {isChoice && <STText>{t(`${text}.please_choose_promotion`)}</STText>}
      {offered.map((promotion) => (
        <PromotionSelectionItem
          key={promotion}
          promotion={promotion}
          isMarked={promotion === selected}
          onSelect={isChoice ? select : undefined}
        />
      ))}
    </Box>
  );
};

/** What the partner offers. */
const PromotionCard = () => {
  const { t } = useTranslation();
  return (
    <Box gap={12}>
      <Heading>{t(`${text}.promote_from_rodizo`)}</Heading>
      <Box borderRadius={16} paddingHorizontal={16} backgroundColor={themeColors.primary5}>
        {([1, 2, 3] as const).map((number) => (
          <Box
            key={number}
            flexDirection="row"
            gap={12}
            paddingVertical={16}
            borderTopWidth={number > 1 ? 1 : 0}
            borderTopColor={themeColors.breakLine}
          >
            <RodizoSquareLogo width={25} height={25} />
            <Box flex={1}>
              <STText bold>{t(`${text}.promote_rodizo_${number}`)}</STText>
              <STText size={12} lineHeight={18} color={themeColors.text80}>
                {t(`${text}.promote_rodizo_description_${number}`)}
              </STText>
            </Box>
          </Box>
        ))}
      </Box>
    </Box>
  );
};

/** What customers get who move their assets to the partner. */
export const STRodizoTransferPromotionScreen = () => {
  const { t } = useTranslation();
  const promotion = usePromotion();
  const { frs_convert_promotion_banner: banner } = useConversionConfig();
  // Another offer may stand at the same address tomorrow.
  const [openedAt] = useState(Date.now);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t(`${text}.title`)} centerTitle={false} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 24 }}>
        {banner && (
          <Image
            source={{ uri: `${fromCDN(banner)}?v=${openedAt}` }}
            width="100%"
            style={{ aspectRatio: BANNER_RATIO, borderRadius: 16 }}
          />
        )}
        <STText>{t(`${text}.transfer_promote_intro`)}</STText>
        {promotion.state === 'read' ? (
          promotion.isOn && <Promotions {...promotion} />
        ) : (
          <WListState
            state={promotion.state}
            what={t(`${text}.promotions`)}
            onRetry={promotion.retry}
            testIDScreen={ID}
          />
        )}
        <STText fontStyle="italic" size={12} lineHeight={18} color={themeColors.text60}>
          {t('stock.rodizo_transfer_guide.apply_due_to')}
        </STText>
        <PromotionCard />
      </ScrollView>
      <WSubmitButton
        header={<TermsLine text={`${text}.agree_with_tandc`} />}
        label={t(`${text}.transfer_asset`)}
        accessibilityLabel="transfer-asset"
        disabled={!promotion.canTransfer}
        loading={promotion.isBusy}
        onPress={promotion.onTransfer}
      />
    </Box>
  );
};
