import { isMotorbikeCode, useOpenInsurancePlan, type InsurancePlanOffer } from '@/core/insurance';
import { goBack } from '@/core/navigation';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { fromCDN } from '@/core/utils';
import {
  Banner,
  Box,
  CloseCircle,
  InsuranceProducts,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
} from '@/libs/ui';

const ID = 'onboarding_is_product_screen';

const useChoose = () => {
  const logEvent = useLogEvent();
  const openInsurancePlan = useOpenInsurancePlan();
  return (offer: InsurancePlanOffer) => {
    const isMotorbike = isMotorbikeCode(offer.policy_type?.code);
    logEvent('select_onboarding_item', {
      product_type: 'is',
      product_name: isMotorbike ? 'moto_insurance' : 'auto_insurance',
    });
    openInsurancePlan(offer);
  };
};

/** What a new customer who wants insurance can buy. */
export const OnboardingISProductScreen = () => (
  <Box flex={1} backgroundColor={themeColors.background700}>
    <NavigationBar
      isOver
      transparent
      left={null}
      right={<CloseCircle onPress={goBack} testIDScreen={ID} />}
      testIDScreen={ID}
    />
    <ScrollView contentContainerStyle={{ paddingBottom: 40 }}>
      <Banner source={{ uri: fromCDN('static/mavelo-apps-v2/insurrance/home/banner-2.png') }} />
      <Box padding={SCREEN_PADDING_HORIZONTAL}>
        <InsuranceProducts onChoose={useChoose()} testIDScreen={ID} />
      </Box>
    </ScrollView>
  </Box>
);
