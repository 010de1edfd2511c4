import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { use, useState } from 'react';
import { RouteScreens, type RouteName } from '@/core/navigation';
import type { AsPartnerStep, PartnerIntegrationStep } from '@/core/kyc';
import { useAppSelector } from '@/core/state';
import { themeColors } from '@/core/theme';

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();

export type OpeningStep = [name: RouteName, params?: object];

const AS_TEMPLATE: AsPartnerStep = { useAsTemplate: true };

/** What a screen needs that tells the partner when it is done. */
export const asPartnerStep = (partnerIntegrationStep: PartnerIntegrationStep): AsPartnerStep => ({
  ...AS_TEMPLATE,
  partnerIntegrationStep,
});

const identityCheck = (step: PartnerIntegrationStep): OpeningStep[] => [
  ['SelectKYCMethodScreen', AS_TEMPLATE],
  ['KYCGuide', AS_TEMPLATE],
  ['RequestPermissions', AS_TEMPLATE],
  ['KYCCaptureDocument', AS_TEMPLATE],
  ['KYCReviewInfo', AS_TEMPLATE],
  ['KYCFaceIdGuide', AS_TEMPLATE],
  ['KYCFaceIdCamera', asPartnerStep(step)],
  ['KYCManualScreen', AS_TEMPLATE],
  ['KYCResultScreen', asPartnerStep(step)],
];

export interface OpeningStepsProps {
  firstScreen: RouteName;
  /** The partner's step that the identity check stands for. */
  identityStep: PartnerIntegrationStep;
  /** What comes after it. */
  steps: readonly OpeningStep[];
}

/** The steps of an account opening in a stack of their own. */
export const OpeningSteps = ({ firstScreen, identityStep, steps }: OpeningStepsProps) => {
  const screens = use(RouteScreens);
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
      {[...identityCheck(identityStep), ...steps].map(([name, params]) => (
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
