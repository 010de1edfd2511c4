import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { replaceSteps, useRouteParams, type RouteName } from '@/core/navigation';
import { useOnboardingProducts } from '@/core/onboarding/catalogue';
import { useOnboardingConfig } from '@/core/onboarding/config';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import {
  Card,
  HStack,
  NavigationBar,
  ProductSuggestion,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  WButton,
  WStepPage,
} from '@/libs/ui';
import { takesLonger } from '../../logic/recommendation';
import { useToOnboardingProduct } from '../../logic/useToOnboardingProduct';

const ID = 'onboarding_product_recommendation_screen';

const QUESTIONNAIRE: readonly RouteName[] = [
  'OnboardingRecommendationStep1Screen',
  'OnboardingRecommendationStep2Screen',
  'OnboardingRecommendationStep3InvestScreen',
  'OnboardingRecommendationStep3SavingScreen',
  'OnboardingProductRecommendationScreen',
];

const askAgain = () => replaceSteps(QUESTIONNAIRE, 'OnboardingRecommendationStep1Screen');

/** The product that suits the customer's answers. */
export const OnboardingProductRecommendationScreen = () => {
  const logEvent = useLogEvent();
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const params = useRouteParams('OnboardingProductRecommendationScreen');
  const { type = 'sa', current_interest, investing_term, risk_tendency } = params;
  const isLong = takesLonger(type, {
    user_current_interest: current_interest,
    user_investing_term: investing_term,
  });
  const mayLose = risk_tendency === 'safe' && type !== 'sa';
  const hidesStocks = useAppSelector(({ stock }) => stock.disabledStockFeatures.hideMPOrder);
  const product = useOnboardingProducts({ hidesStocks }).find((one) => one.type === type);
  const { quick_product_suggestion: popular } = useOnboardingConfig();
  const [toProduct, isFinding] = useToOnboardingProduct('recommended');
  useEffect(() => {
    const { type: product_type, ...answers } = params;
    logEvent('receive_recommendation', { product_type, ...answers });
  }, [params, logEvent]);

  return (
    <WStepPage
      bar={<NavigationBar testIDScreen={ID} />}
      title={t('onboarding_product_recommendation.title')}
      footer={
        <HStack
          gap={12}
          paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
          paddingTop={12}
          paddingBottom={12 + bottom}
        >
          <WButton
            flex={1}
            minHeight={46}
            variation="secondary"
            label={t('onboarding_product_recommendation.submit_option_1')}
            testID={`${ID}.ask_again.touch_area`}
            onPress={askAgain}
          />
          <WButton
            flex={1}
            minHeight={46}
            label={t('onboarding_product_recommendation.submit_option_2')}
            testID={`${ID}.take_product.touch_area`}
            loading={isFinding}
            onPress={() => toProduct(type)}
          />
        </HStack>
      }
    >
      <Card>
        <ProductSuggestion
          type={type}
          image={product?.image}
          isPopular={popular === type}
          riskId="show_risky_investment_"
          testIDScreen={ID}
        />
      </Card>
      {isLong || mayLose ? (
        <Text marginTop={16} color={themeColors.text70}>
          {t(`onboarding_product_recommendation.${isLong ? 'takes_longer' : 'may_lose'}`)}
        </Text>
      ) : null}
    </WStepPage>
  );
};
