import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { FundsToStart, Loading, WSubmitButton } from '@/libs/ui';
import { useFavoriteFunds } from './useFavoriteFunds';

const ID = 'onboarding_mf_list_screen';

/** The first funds that the customer wants to follow. */
export const OnboardingMFListScreen = () => {
  const { t } = useTranslation();
  const { mfClass } = useRouteParams('OnboardingMFListScreen');
  const { picked, toggle, addToFavorite, isSending } = useFavoriteFunds(mfClass);
  return (
    <>
      <FundsToStart
        title={t('onboarding_mf_list.title', { name: t(`onboarding_mf_category.${mfClass}`) })}
        description={t('onboarding_mf_list.description')}
        mfClass={mfClass}
        picked={picked}
        onPress={toggle}
        testIDScreen={ID}
        footer={
          <WSubmitButton
            label={picked.length ? t('onboarding_mf_list.submit') : t('onboarding_mf_list.disable_submit')}
            accessibilityLabel="add_to_favorite"
            disabled={!picked.length}
            testIDScreen={ID}
            onPress={() => void addToFavorite()}
          />
        }
      />
      <Loading loading={isSending} testIDScreen={ID} />
    </>
  );
};
