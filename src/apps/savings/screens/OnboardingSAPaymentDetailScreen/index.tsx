import { goBack, popTo, useRouteParams } from '@/core/navigation';
import { store, useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { CloseButton, Box, NavigationBar } from '@/libs/ui';
import { useOrderUntilPaid } from '../../logic/useOrderUntilPaid';
import { OnboardingSABankInfoScreen } from './OnboardingSABankInfoScreen';
import { OnboardingSACopyInfoGuideScreen } from './OnboardingSACopyInfoGuideScreen';
import { OnboardingSAPickBankScreen } from './OnboardingSAPickBankScreen';
import { OnboardingSAQRCodeScreen } from './OnboardingSAQRCodeScreen';
import { OnboardingSAQRGuideScreen } from './OnboardingSAQRGuideScreen';
import { OnBoardingSAQRPickBankScreen } from './OnBoardingSAQRPickBankScreen';
import { OnboardingStepBar } from './OnboardingStepBar';
import { FollowedOrder, RoadStack } from './roads';

const GUIDES = { copy: 'OnboardingSACopyInfoGuideScreen', qr: 'OnboardingSAQRGuideScreen' } as const;

/** From a guide back to the choice of the road; later, home. The order stays unpaid either way. */
const close = () => {
  const isOnGuide = Object.values<string>(GUIDES).includes(store.getState().navigator.currentScreen);
  if (isOnGuide) goBack();
  else popTo('HomeTabBar');
};

/** The transfer of a savings purchase in three steps, on the road that the customer has chosen. */
export const OnboardingSAPaymentDetailScreen = () => {
  const { method, id, type } = useRouteParams('OnboardingSAPaymentDetailScreen');
  const { t } = useTranslation();
  const step = useAppSelector(({ onboardingV2 }) => onboardingV2.saBankTransferStep);
  const order = { id, type };
  const followed = useOrderUntilPaid(order);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('onboarding_sa_payment_detail.title')}
        left={null}
        right={<CloseButton testID="onboarding_sa_payment_detail_screen.close.touch_area" onPress={close} />}
      />
      <OnboardingStepBar currentStep={step} />
      <FollowedOrder value={followed}>
        <RoadStack.Navigator
          initialRouteName={method === 'copy' ? GUIDES.copy : GUIDES.qr}
          screenOptions={{ headerShown: false, animation: 'slide_from_right', gestureEnabled: false }}
        >
          <RoadStack.Screen
            name="OnboardingSACopyInfoGuideScreen"
            component={OnboardingSACopyInfoGuideScreen}
            initialParams={order}
          />
          <RoadStack.Screen name="OnboardingSAPickBankScreen" component={OnboardingSAPickBankScreen} />
          <RoadStack.Screen name="OnboardingSABankInfoScreen" component={OnboardingSABankInfoScreen} />
          <RoadStack.Screen
            name="OnboardingSAQRGuideScreen"
            component={OnboardingSAQRGuideScreen}
            initialParams={order}
          />
          <RoadStack.Screen name="OnboardingSAQRCodeScreen" component={OnboardingSAQRCodeScreen} />
          <RoadStack.Screen name="OnBoardingSAQRPickBankScreen" component={OnBoardingSAQRPickBankScreen} />
        </RoadStack.Navigator>
      </FollowedOrder>
    </Box>
  );
};
