import { navigate, popToTop, useRouteParams } from '@/core/navigation';
import { openContractStep, useSavingContract } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { CloseButton, Box, NavigationBar, WSignContractIntro, WSubmitButton } from '@/libs/ui';

const ID = 'contract_introduction_screen';

/** Why the contract is needed, between a payment and the identity check or the contract itself. */
export const ContractIntroductionScreen = () => {
  const { t } = useTranslation();
  const { fromScreen } = useRouteParams('ContractIntroductionScreen');
  const { step, loading } = useSavingContract();
  const goOn = () => {
    popToTop();
    openContractStep(step, fromScreen);
  };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        left={null}
        right={
          <CloseButton
            testID={`${ID}.close.touch_area`}
            tapId="close"
            onPress={() => navigate('HomeTabBar', { screen: 'HomeScreen' })}
          />
        }
        testIDScreen={ID}
      />
      <WSignContractIntro />
      <WSubmitButton
        label={t('common.continue')}
        accessibilityLabel="continue"
        testIDScreen={ID}
        loading={loading}
        onPress={goOn}
      />
    </Box>
  );
};
