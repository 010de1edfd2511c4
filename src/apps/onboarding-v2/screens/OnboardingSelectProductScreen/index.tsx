import { OnboardingV2IS } from '@/assets/icons/OnboardingV2IS';
import { OnboardingV2MF } from '@/assets/icons/OnboardingV2MF';
import { OnboardingV2SA } from '@/assets/icons/OnboardingV2SA';
import { OnboardingV2ST } from '@/assets/icons/OnboardingV2ST';
import { useCheckMFAccessible } from '@/core/funds';
import { useCheckRodizoAccessible } from '@/core/hooks';
import { goBack } from '@/core/navigation';
import { saveSkipOnboarding } from '@/core/onboarding';
import { useInsuranceWhiteList } from '@/core/insurance';
import type { HomeProduct } from '@/core/state/slices/home';
import { useTranslation } from '@/core/texts';
import { NavigationBar, WStepPage } from '@/libs/ui';
import { ChoiceCard } from '../../components/ChoiceCard';
import { useToOnboardingProduct } from '../../logic/useToOnboardingProduct';

const ID = 'onboarding_select_product_screen';

const PICTURES = { sa: OnboardingV2SA, mf: OnboardingV2MF, st: OnboardingV2ST, is: OnboardingV2IS };

const leave = async () => {
  await saveSkipOnboarding();
  goBack();
};

/** The products that this customer can begin with. */
const useProducts = (): HomeProduct[] => {
  const isOpen = {
    sa: true,
    mf: useCheckMFAccessible(),
    st: useCheckRodizoAccessible(),
    is: useInsuranceWhiteList().insuranceAccesibility,
  };
  return (['sa', 'mf', 'st', 'is'] as const).filter((product) => isOpen[product]);
};

/** What a new customer sees first: the choice of a product to begin with. */
export const OnboardingSelectProductScreen = () => {
  const { t } = useTranslation();
  const products = useProducts();
  const [toProduct, isFinding] = useToOnboardingProduct('self_selected');

  return (
    <WStepPage
      bar={<NavigationBar onBack={leave} testIDScreen={ID} />}
      title={t('onboarding_select_product.title')}
    >
      {products.map((product) => {
        const Picture = PICTURES[product];
        return (
          <ChoiceCard
            key={product}
            picture={<Picture width={48} height={48} />}
            title={t(`onboarding_select_product.${product}_title`)}
            description={t(`onboarding_select_product.${product}_description`)}
            onPress={() => toProduct(product)}
            isBusy={isFinding && product === 'st'}
            testID={`${ID}.${product}`}
          />
        );
      })}
    </WStepPage>
  );
};
