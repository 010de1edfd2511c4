/*
 * Lets the customer type an amount and pick a term, and shows what the two would earn.
 * useSavingInput holds the state and the rules, while this code hands its values to the amount
 * template: the choice of term above the input, the forecast below it. Typing changes the amount
 * on each key, so the choice and the earnings are memoised to keep that redrawing small. The
 * forecast gives way as soon as the amount has an error, and submitting goes through the hook's
 * confirm.
 */
import { memo } from 'react';
import { useDrawnLater, useInterestRateString } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import type { SavingProductInfo } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber, inDong } from '@/core/utils';
import {
  BetterText,
  Box,
  HStack,
  SavingsPredictInterest,
  Text,
  useIsLow,
  WAmountInputScreenTemplate,
  WUnread,
} from '@/libs/ui';
import { FeaturedProducts } from '../../components/products/FeaturedProducts';
import { TSProductList } from '../../components/products/TSProductList';
import { ProductsAwaited } from '../../components/products/ProductsAwaited';
import { ProductTag } from '../../components/products/ProductTag';
import { useOfferedProducts } from '../../logic/products';
import { useSavingInput } from './useSavingInput';

const ID = 'ts_saving_input_screen';
/**
 * Only the initial suggestions; the template also receives the least and most amounts of the
 * chosen product as their limits.
 */
const SUGGESTIONS = [10_000_000, 50_000_000, 100_000_000];

/**
 * Shared by Rate, Earnings and Forecast; the last two add the amount. The rate is passed apart
 * from the product because a special offer can replace the product's own rate.
 */
interface ForecastProps {
  product: SavingProductInfo;
  /** What the amount earns. */
  rate: number;
}

/** A promotion is bought as it is: there is no other term to choose. */
const Promotion = ({ product }: { product: SavingProductInfo }) => {
  const { tx } = useTranslation();
  return (
    <HStack
      marginBottom={20}
      padding={16}
      borderRadius={12}
      borderWidth={1}
      borderColor={themeColors.primary20}
      backgroundColor={themeColors.primary5}
    >
      <Text bold flexShrink={1} marginRight={12}>
        {tx(product.name ?? '')}
      </Text>
      <ProductTag product={product} />
    </HStack>
  );
};

const Rate = ({ product, rate }: ForecastProps) => {
  const { t } = useTranslation();
  const { promotionFlow, productPid } = useRouteParams('TSSavingInputScreen');
  // It belongs to the promotion that was pressed, and to no other term that is chosen then.
  const isPromoted = promotionFlow && product.pid === productPid;
  // Yields undefined for any term but the promoted one, so a rate left in purchaseInfo by a
  // promotion is not shown beside another term.
  const replaced = useAppSelector(({ ts }) => (isPromoted ? ts.purchaseInfo.oldInterestRate : undefined));
  // The product's own old rate wins; the one from the store only fills in when the product has
  // none.
  const oldRate = product.oldInterestRate ?? replaced;
  const rateText = useInterestRateString(rate);
  // Called even without an old rate, because hooks must run in the same order on each render. The
  // text is then dropped below, where a missing or zero oldRate gives no replaced value.
  const oldRateText = useInterestRateString(oldRate);
  return (
    <HStack>
      <Text color={themeColors.text70}>{t('saving_input_screen.profit', { additionalString: '' })}</Text>
      <BetterText replaced={oldRate ? oldRateText : undefined} testID={`${ID}.rate.text`}>
        {rateText}
      </BetterText>
    </HStack>
  );
};

/**
 * Leaves out the amount and everything that follows from it. Adding such a prop would make the
 * memo on Choice useless, since it would change with each key.
 */
type ChoiceProps = Pick<
  ReturnType<typeof useSavingInput>,
  'product' | 'chooseProduct' | 'isLoadingProducts' | 'loadProducts'
>;

/** Stays as it is while an amount is typed. */
const Choice = memo(({ product, chooseProduct, isLoadingProducts, loadProducts }: ChoiceProps) => {
  const { t } = useTranslation();
  const { quickFlow } = useRouteParams('TSSavingInputScreen');
  // A low screen has no room for tiles above the keypad: the chosen term would be out of sight.
  const areTiles = !useIsLow() && quickFlow;
  // Selecting a boolean and not the list keeps this selector from causing a redraw when the list
  // is reloaded with other contents.
  const hasProducts = useAppSelector(({ ts }) => ts.listProducts.length > 0);
  const offered = useOfferedProducts();
  // Placeholders appear only while there is nothing to show. A reload with products already in the
  // store leaves the picker in place.
  if (!hasProducts && isLoadingProducts) return <ProductsAwaited areTiles={areTiles} testIDScreen={ID} />;
  // Reached when no load is running and the list is still empty, so the customer gets a way to ask
  // again.
  if (!hasProducts) {
    return (
      <WUnread
        what={t('saving_input_screen.products')}
        onRetry={() => void loadProducts()}
        marginBottom={20}
        testIDScreen={ID}
      />
    );
  }
  // A special product that is also among the offered ones can be picked like the rest, so only one
  // outside that list gets the fixed card. Without a chosen product the picker is shown.
  if (product?.specialProduct && !offered.some(({ pid }) => pid === product.pid)) {
    return <Promotion product={product} />;
  }
  // Both pickers take the same props. The capital letter is required: JSX would read a lowercase
  // name as a built-in element.
  const Picker = areTiles ? FeaturedProducts : TSProductList;
  return <Picker selectedProduct={product} onChangeProduct={chooseProduct} testIDScreen={ID} />;
});

/**
 * Any type other than fs is forecast as ts, and fs is given a management fee of 0. While the
 * amount is 0 the rate stands alone, without a forecast.
 */
const Earnings = memo(({ product, rate, amount }: ForecastProps & { amount: number }) => (
  <Box marginTop={16} gap={12}>
    <Rate product={product} rate={rate} />
    {amount ? (
      <SavingsPredictInterest
        type={product.type === 'fs' ? 'fs' : 'ts'}
        depositAmount={amount}
        termInterestRate={rate}
        managementFeeRate={product.type === 'fs' ? 0 : product.managementFeeRate}
        duration={product.matureInterestRate?.duration}
      />
    ) : null}
  </Box>
));

/** The amount that is typed is drawn first; what it earns follows. */
const Forecast = ({ amount, ...others }: ForecastProps & { amount: number }) => (
  <Earnings {...others} amount={useDrawnLater(amount)} />
);

/** How much the customer saves, and for how long. */
export const TSSavingInputScreen = () => {
  const { t } = useTranslation();
  const input = useSavingInput();
  // Only the four values that Choice uses are passed on to it; handing over the whole input object
  // would bring in the amount and redraw the choice on each key.
  const { product, chooseProduct, isLoadingProducts, loadProducts, rate, amount, bounds, error } = input;
  return (
    <WAmountInputScreenTemplate
      title={t('saving_input_screen.title')}
      aboveInput={<Choice {...{ product, chooseProduct, isLoadingProducts, loadProducts }} />}
      inputLabel={t('saving_input_screen.input_label')}
      inputPlaceholder={t('saving_input_screen.input_placeholder', { amount: inDong(bounds.least) })}
      amount={amount ? formatNumber(amount) : ''}
      error={error}
      onKeyPress={input.pressKey}
      showSuggestions
      initialSuggestions={SUGGESTIONS}
      suggestionMin={bounds.least}
      suggestionMax={bounds.most}
      onSuggestionPress={input.setAmount}
      submitDisabled={!input.canConfirm}
      onSubmitPress={input.confirm}
      belowInput={product && !error ? <Forecast product={product} rate={rate} amount={amount} /> : null}
      testIDScreen={ID}
    />
  );
};
