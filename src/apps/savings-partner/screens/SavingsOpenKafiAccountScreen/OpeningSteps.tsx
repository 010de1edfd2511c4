/*
 * Runs the steps of the opening in a native stack nested inside the opening screen. The caller
 * names the first screen, and the screen components come from the `RouteScreens` context, looked
 * up by name. Screens shared with other flows get parameters that make them fit in here.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { use, useState } from 'react';
import { RouteScreens, type RouteName } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { themeColors } from '@/core/theme';

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();

const AS_TEMPLATE = { useAsTemplate: true };
/** These screens tell the partner when they are done. */
const AS_STEP = { ...AS_TEMPLATE, partnerIntegrationStep: { partnerCode: 'kafi', stepId: '' } };

/**
 * The order here doesn't decide the order of the steps: the stack starts at `firstScreen`, and the
 * screens navigate on from there. A screen that a step leads to within this stack must be listed.
 */
const STEPS: [name: RouteName, params?: object][] = [
  ['SelectKYCMethodScreen', AS_TEMPLATE],
  ['KYCGuide', AS_TEMPLATE],
  ['RequestPermissions', AS_TEMPLATE],
  ['KYCCaptureDocument', AS_TEMPLATE],
  ['KYCReviewInfo', AS_TEMPLATE],
  ['KYCFaceIdGuide', AS_TEMPLATE],
  ['KYCFaceIdCamera', AS_STEP],
  ['KYCManualScreen', AS_TEMPLATE],
  ['KYCResultScreen', AS_STEP],
  ['UpdatePhoneInputScreen', AS_STEP],
  ['UpdateEmailInputScreen', AS_STEP],
  ['SavingsKafiSignContractScreen'],
  ['SavingsKafiConfirmOTPScreen'],
];

/** The steps of the opening in a stack of their own. */
export const OpeningSteps = ({ firstScreen }: { firstScreen: RouteName }) => {
  const screens = use(RouteScreens);
  // A customer whose identity is still being checked may land directly on the KYC result, which
  // then starts with the status `pending` on top of its usual parameters.
  const isUnderReview = useAppSelector(({ user }) => user?.kyc?.status === 'pending');
  // A stack that is drawn stays where it is.
  const [initialRouteName] = useState(firstScreen);
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{
        headerShown: false,
        animation: 'slide_from_right',
        gestureEnabled: false,
        contentStyle: { backgroundColor: themeColors.background700 },
      }}
    >
      {STEPS.map(([name, params]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screens[name]!}
          initialParams={
            name === 'KYCResultScreen' && isUnderReview ? { ...params, status: 'pending' } : params
          }
        />
      ))}
    </Stack.Navigator>
  );
};
