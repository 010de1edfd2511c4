import { useSending } from '@/core/hooks';
import { replaceScreen, useRouteParams } from '@/core/navigation';
import { useCreateFRSAccount } from '@/core/stock';
import { showFailure } from '@/core/toast';
import { STTermsPage } from '@/libs/ui';

const NEW_ACCOUNT = { stock_newsletter_email: '', is_convert_gift: false };

/** Whoever agrees to the terms has an own account for stocks, and goes on to the first ones. */
export const OnboardingStockTAndC = () => {
  const { from_screen } = useRouteParams('OnboardingStockTAndC') ?? {};
  const { createFRSAccount } = useCreateFRSAccount();
  const [agree, isSending] = useSending(async () => {
    try {
      await createFRSAccount({ variables: NEW_ACCOUNT });
      return () => replaceScreen('OnboardingStockCategoryScreen');
    } catch (error) {
      showFailure(error);
    }
  });
  return <STTermsPage fromScreen={from_screen} loading={isSending} onAgree={agree} />;
};
