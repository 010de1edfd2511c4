import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { NavigationBar, StockInterests, WStepPage } from '@/libs/ui';

const ID = 'onboarding_stock_category_screen';

/** What kind of stocks the customer wants to follow first. */
export const OnboardingStockCategoryScreen = () => {
  const { t } = useTranslation();
  return (
    <WStepPage
      bar={<NavigationBar testIDScreen={ID} />}
      title={t('onboarding_stock_suggestion.choose_your_interest_category')}
    >
      <StockInterests
        testIDScreen={ID}
        onChoose={({ id, name }) =>
          navigate('OnboardingStockListScreen', { categoryId: id, categoryName: name })
        }
      />
    </WStepPage>
  );
};
