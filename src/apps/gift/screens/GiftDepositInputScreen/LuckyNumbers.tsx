import { useState, type Ref } from 'react';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import {
  BottomSheet,
  BottomSheetScrollView,
  Box,
  Button,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  type BottomSheetRef,
} from '@/libs/ui';

const ID = 'gift_deposit_input_screen';

interface Suggestion {
  amount: number;
  /** The suffix of a text key. */
  tag?: string;
}

interface LuckyNumbersProps {
  ref: Ref<BottomSheetRef>;
  onSelect: (amount: number) => void;
}

/** Amounts that mean something. */
export const LuckyNumbers = ({ ref, onSelect }: LuckyNumbersProps) => {
  const { t, tx } = useTranslation();
  const { data } = useSubscriberDocument<{ amounts: Suggestion[] }>(DocumentPath.gifting_amount_suggestion);
  const amounts = data.amounts ?? [];
  const [chosen, setChosen] = useState(0);
  return (
    <BottomSheet ref={ref} snapPoints={['85%']}>
      <Box flex={1} paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingBottom={16}>
        <Text bold size={18} lineHeight={26} textAlign="center" marginBottom={16}>
          {t('gift_deposit_input.modal_title')}
        </Text>
        <BottomSheetScrollView>
          {amounts.map(({ amount, tag }, index) => (
            <TouchArea
              isChosen={index === chosen}
              key={amount}
              testID={`${ID}.lucky_${amount}.touch_area`}
              accessibilityLabel={`choose_${amount}`}
              marginBottom={12}
              padding={16}
              borderRadius={12}
              borderWidth={2}
              borderColor={index === chosen ? themeColors.primary100 : themeColors.transparent}
              backgroundColor={themeColors.bottomSheetCard}
              onPress={() => setChosen(index)}
            >
              <Text semiBold>
                {formatNumber(amount)}
                {tag ? ` - ${tx(`gift_deposit_input.${tag}`)}` : ''}
              </Text>
            </TouchArea>
          ))}
        </BottomSheetScrollView>
        <Button
          label={t('gift_deposit_input.choose_amount')}
          accessibilityLabel="choose_lucky_number"
          testIDScreen={ID}
          onPress={() => onSelect(amounts[chosen]?.amount ?? 0)}
        />
      </Box>
    </BottomSheet>
  );
};
