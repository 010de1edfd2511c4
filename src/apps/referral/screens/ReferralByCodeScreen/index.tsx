import { useBackHandler } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  CloseButton,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  TypingPage,
} from '@/libs/ui';
import { CodeField } from '../../components/CodeField';
import { useLeaveQuestion } from '../../logic/useLeaveQuestion';
import { Footer } from './Footer';
import { ProductReview } from './ProductReview';
import { useCodeEntry, type CodeEntry } from './useCodeEntry';

const ID = 'referral_by_code_screen';

const Code = ({ code, error, isApplied, isBusy, type }: CodeEntry) => {
  const { t } = useTranslation();
  return (
    <CodeField
      value={code}
      onChangeText={type}
      editable={!isApplied && !isBusy}
      error={error}
      isAccepted={isApplied}
      success={t('onboarding_referral_input.success')}
      placeholder={t('onboarding_referral_input.place_holder')}
      testIDScreen={ID}
    />
  );
};

/** The customer types the code of whoever invited them. */
export const ReferralByCodeScreen = () => {
  const { t } = useTranslation();
  const isSignUp = useRouteParams('ReferralByCodeScreen').fromScreen !== 'UserProfileScreen';
  const entry = useCodeEntry();
  const leave = useLeaveQuestion();
  const finish = () => leave(entry.referrerName);
  useBackHandler(() => isSignUp && finish());
  const texts = entry.isApplied
    ? ([
        'onboarding_referral_input.valid_code_title',
        'onboarding_referral_input.valid_code_description',
      ] as const)
    : (['onboarding_referral_input.title', 'onboarding_referral_input.description'] as const);

  return (
    <TypingPage>
      <NavigationBar
        testIDScreen={ID}
        {...(isSignUp && {
          left: null,
          right: <CloseButton testID={`${ID}.close.touch_area`} onPress={finish} />,
        })}
      />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}
      >
        <Text bold size={24} lineHeight={32}>
          {t(texts[0])}
        </Text>
        <Text marginTop={8} color={themeColors.text70}>
          {t(texts[1])}
        </Text>
        <Code {...entry} />
        <ProductReview active={entry.isApplied} touchable={!isSignUp} />
      </ScrollView>
      <Footer entry={entry} isSignUp={isSignUp} onFinish={finish} testIDScreen={ID} />
    </TypingPage>
  );
};
