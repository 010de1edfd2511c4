import { useFocusEffect } from '@react-navigation/native';
import { LightbulbIcon } from 'phosphor-react-native/src/icons/Lightbulb';
import { useCallback, useState } from 'react';
import { AmountSuggestion, MULTIPLES_AMOUNT } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { AmountForm, Box, NavigationBar, Text, TouchArea, TSKeyboard, useChoiceSheet } from '@/libs/ui';
import { GiftListProduct, type GiftProduct } from './GiftListProduct';
import { LuckyNumbers } from './LuckyNumbers';
import { useGiftAmount } from './useGiftAmount';

const ID = 'gift_deposit_input_screen';

const useProducts = (): GiftProduct[] => {
  const offer = useAppSelector(({ fs }) => fs.latestOffer);
  return [
    {
      id: offer?.id ?? '',
      type: 'fs',
      name: 'flexible_saving',
      label: 'saving',
      rate: offer?.interest_rate ?? 0,
    },
    { id: 'other_product', type: 'other', name: 'coming_soon', label: 'other', rate: 0 },
  ];
};

const LuckyLink = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <TouchArea
      testID={`${ID}.lucky_number.touch_area`}
      accessibilityLabel="lucky_number"
      flexDirection="row"
      alignItems="center"
      gap={4}
      onPress={onPress}
    >
      <LightbulbIcon size={16} weight="fill" color={themeColors.warning100} />
      <Text semiBold color={themeColors.primary100}>
        {t('gift_deposit_input.lucky_number')}
      </Text>
    </TouchArea>
  );
};

/** What is given, and how much. */
export const GiftDepositInputScreen = () => {
  const { t } = useTranslation();
  const { amount, error, ...gift } = useGiftAmount();
  const products = useProducts();
  const luckyNumbers = useChoiceSheet(gift.take);
  const [isKeypadOpen, setIsKeypadOpen] = useState(false);
  useFocusEffect(useCallback(() => setIsKeypadOpen(true), []));
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('gift_deposit_input.title')} testIDScreen={ID} />
      <AmountForm
        label="Số tiền"
        amount={amount ? inDong(amount) : ''}
        inputPlaceholder={t('gift_deposit_input.input_amount')}
        error={amount ? error : ''}
        isKeypadOpen={isKeypadOpen}
        onKeypadChange={setIsKeypadOpen}
        aboveInput={
          <>
            <Text marginBottom={8}>{t('gift_deposit_input.choose_gift')}</Text>
            <GiftListProduct products={products} onProductChange={gift.setProduct} />
            <Box flexDirection="row" justifyContent="space-between" gap={12} marginTop={20} marginBottom={8}>
              <Text flexShrink={1}>{t('gift_deposit_input.amount_to_give')}</Text>
              <LuckyLink onPress={luckyNumbers.open} />
            </Box>
          </>
        }
        testIDScreen={ID}
      />
      <TSKeyboard
        value={amount}
        onChangeValue={gift.type}
        onConfirm={gift.confirm}
        confirmButtonLabel={t('gift_deposit_input.create_gift')}
        disabled={!!error || !amount}
        visibleKeyboard={isKeypadOpen}
        suggestionList={AmountSuggestion}
        minSuggestion={gift.least}
        maxSuggestion={gift.most}
        suggestionStep={MULTIPLES_AMOUNT}
        accessibilityLabel="saving_deposit_now"
        testIDScreen={ID}
      />
      <LuckyNumbers {...luckyNumbers.picker} />
    </Box>
  );
};
