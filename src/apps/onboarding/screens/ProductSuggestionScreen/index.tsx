import { useEffect, useState } from 'react';
import { useOnboardingProducts } from '@/core/onboarding/catalogue';
import { useOnboardingConfig } from '@/core/onboarding/config';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Button, Card, getWidth, NavigationBar, ProductSuggestion, ScrollView } from '@/libs/ui';
import { useProductChoice } from '../../logic/useProductChoice';
import { Hint } from './Hint';

const ID = 'product_suggestion_screen';
const CARD_WIDTH = getWidth(80);
/** What is left of the neighbours beside the card in the middle. */
const MARGIN = getWidth(10);
const HINT_DELAY = 5000;

/** Whether the customer has let the cards stand for so long that the hint helps. */
const useHint = () => {
  const [hasMoved, setHasMoved] = useState(false);
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), HINT_DELAY);
    return () => clearTimeout(timer);
  }, []);
  return { isHintShown: isDue && !hasMoved, endHint: () => setHasMoved(true) };
};

/** The products side by side, for whoever doesn't know which to begin with. */
export const ProductSuggestionScreen = () => {
  const { t } = useTranslation();
  const hidesStocks = useAppSelector(({ stock }) => stock.disabledStockFeatures.hideStockInOnboarding);
  const products = useOnboardingProducts({ hidesStocks });
  const { quick_product_suggestion: popular } = useOnboardingConfig();
  const choose = useProductChoice('quick_suggestion_flow');
  const { isHintShown, endHint } = useHint();

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('product_suggestion.title')} testIDScreen={ID} />
      {/* A card can be higher than a small phone. */}
      <ScrollView showsVerticalScrollIndicator={false}>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          snapToInterval={CARD_WIDTH}
          decelerationRate="fast"
          scrollEventThrottle={100}
          onScroll={endHint}
          contentContainerStyle={{ paddingHorizontal: MARGIN, alignItems: 'flex-start' }}
        >
          {products.map(({ type = '', image }) => (
            <Box key={type} width={CARD_WIDTH} paddingHorizontal={6} paddingVertical={16}>
              <Card gap={20}>
                <ProductSuggestion type={type} image={image} isPopular={popular === type} testIDScreen={ID} />
                <Button
                  label={t('product_suggestion.select_product')}
                  accessibilityLabel={`select_${type}`}
                  testIDScreen={ID}
                  onPress={() => choose(type)}
                />
              </Card>
            </Box>
          ))}
        </ScrollView>
      </ScrollView>
      {isHintShown ? <Hint onClose={endHint} testIDScreen={ID} /> : null}
    </Box>
  );
};
