import type { Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RedGiftBox } from '@/assets/icons/RedGiftBox';
import { useSavingPromotionProducts, useTierSpecialScheme } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  BottomSheet,
  Box,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  WPromotionProductItem,
  WSubmitButton,
  type BottomSheetRef,
} from '@/libs/ui';

interface SuccessSheetProps {
  ref: Ref<BottomSheetRef>;
  onSeePromotion: () => void;
}

const HEIGHT = 220;
const PRODUCT_HEIGHT = 80;

/** What the right answer has earned. */
export const SuccessSheet = ({ ref, onSeePromotion }: SuccessSheetProps) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { canShowScheme } = useTierSpecialScheme();
  const { bothSchemeProducts, challengeProducts } = useSavingPromotionProducts();
  const products = canShowScheme ? bothSchemeProducts : challengeProducts;
  return (
    <BottomSheet ref={ref} snapPoints={[HEIGHT + PRODUCT_HEIGHT * products.length + bottom]}>
      <Box alignItems="center" paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        <RedGiftBox width={56} height={56} />
        <Text bold size={16} lineHeight={24} textAlign="center">
          {t('question_challenge.correct')}
        </Text>
        <Text textAlign="center">{t('question_challenge.right_answer')}</Text>
      </Box>
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        {products.map((product) => (
          <WPromotionProductItem
            key={product.pid}
            data={product}
            noTags
            noShadow
            marginTop={8}
            backgroundColor={themeColors.primary10}
          />
        ))}
      </Box>
      <WSubmitButton
        label={t('question_challenge.see_promotion')}
        contentContainerStyle={{ backgroundColor: themeColors.popupBackground }}
        onPress={onSeePromotion}
      />
    </BottomSheet>
  );
};
