import { useState, type Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { setScrolling, store } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  BottomSheet,
  BottomSheetScrollView,
  getHeight,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  WSubmitButton,
  type BottomSheetRef,
} from '@/libs/ui';
import type { SettlementOption } from '../../logic/settlement';
import { useTSRolloverGift } from '../../logic/useRolloverGift';
import { TSRolloverProductItem, type MaturingProduct } from './TSRolloverProductItem';

interface TSRolloverProductProps {
  rolloverOptionsRef: Ref<BottomSheetRef>;
  rolloverProducts: readonly SettlementOption[];
  chosenOption?: SettlementOption;
  product?: MaturingProduct;
  /** What rolls over, in dong. */
  savingAmount: number;
  /** When it does. */
  accountMaturityDate?: string | null;
  onChooseRolloverOption: (option: SettlementOption) => void;
  onPressConfirm?: () => void;
  isDisabledConfirm?: boolean;
  disableBonus?: boolean;
}

/** Around the list: the titles, and the button with the last row's distance. */
const HEAD = 110;
const FOOT = 64;

/** The choice of what happens at the end of a term. */
export const TSRolloverProduct = (props: TSRolloverProductProps) => {
  const { rolloverOptionsRef, rolloverProducts, chosenOption, product, savingAmount } = props;
  const { accountMaturityDate, onPressConfirm, disableBonus = false } = props;
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { blog_url: blogUrl, getRolloverBonus } = useTSRolloverGift();
  const [listHeight, setListHeight] = useState(Infinity);
  const bonusOf = ({ pid, duration }: SettlementOption) =>
    disableBonus ? undefined : getRolloverBonus(pid, duration, accountMaturityDate)?.bonus_rate;
  return (
    <BottomSheet
      ref={rolloverOptionsRef}
      snapPoints={[Math.min(getHeight(90), listHeight + HEAD + FOOT + bottom)]}
      enableDynamicSizing={false}
    >
      <Text bold size={18} lineHeight={26} marginTop={8} textAlign="center">
        {t('ts_rollover_product.choose_rollover_method_title')}
      </Text>
      <Text marginTop={4} marginBottom={12} textAlign="center" color={themeColors.text70}>
        {t('ts_rollover_product.choose_rollover_method_description')}
      </Text>
      <BottomSheetScrollView
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL }}
        onContentSizeChange={(_: number, height: number) => setListHeight(height)}
        onScrollBeginDrag={() => store.dispatch(setScrolling(true))}
        onScrollEndDrag={() => store.dispatch(setScrolling(false))}
      >
        {rolloverProducts.map((option) => (
          <TSRolloverProductItem
            key={`keyRolloverProduct${option.pid}`}
            rolloverProduct={option}
            product={product}
            amount={savingAmount}
            isSelected={option.pid === chosenOption?.pid}
            bonusRate={bonusOf(option)}
            bonusBlogUrl={blogUrl}
            onChangeRolloverOption={props.onChooseRolloverOption}
          />
        ))}
      </BottomSheetScrollView>
      {onPressConfirm ? (
        <WSubmitButton
          label={t('deposit.confirm')}
          accessibilityLabel="confirm_rollover"
          disabled={props.isDisabledConfirm}
          contentContainerStyle={{ backgroundColor: themeColors.popupBackground }}
          onPress={onPressConfirm}
        />
      ) : null}
    </BottomSheet>
  );
};
