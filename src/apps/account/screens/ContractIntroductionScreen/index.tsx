import { XIcon } from 'phosphor-react-native/src/icons/X';
import { navigate, popToTop, useRouteParams } from '@/core/navigation';
import { openContractStep, useSavingContract } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Loading, NavigationBar, TouchArea, WSignContractIntro, WSubmitButton } from '@/libs/ui';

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
          <TouchArea
            testID={`${ID}.close.touch_area`}
            label="close"
            onPress={() => navigate('HomeTabBar', { screen: 'HomeScreen' })}
          >
            <XIcon size={20} color={themeColors.text100} />
          </TouchArea>
        }
        testIDScreen={ID}
      />
      <WSignContractIntro />
      <WSubmitButton
        label={t('common.continue')}
        accessibilityLabel="continue"
        testIDScreen={ID}
        onPress={goOn}
      />
      <Loading loading={loading} useAsViewLayer testIDScreen={ID} />
    </Box>
  );
};
