import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { StockInterests, WStepPage } from '@/libs/ui';
import { CloseBar } from '../../components/CloseBar';

const ID = 'onboarding_stock_suggestion_screen';

/** What kind of stocks the customer begins with. */
export const OnboardingStockSuggestionScreen = () => {
  const { t } = useTranslation();
  return (
    <WStepPage
      bar={<CloseBar leadsHome testIDScreen={ID} />}
      title={t('onboarding_stock_suggestion.choose_your_interest_category')}
    >
      <StockInterests
        testIDScreen={ID}
        onChoose={({ id }) => navigate('STCategoryScreen', { categoryId: id })}
      />
    </WStepPage>
  );
};
