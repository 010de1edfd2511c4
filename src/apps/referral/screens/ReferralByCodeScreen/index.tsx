import { useNavigation } from '@react-navigation/native';
import { useBackHandler } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  CloseButton,
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  TextInput,
} from '@/libs/ui';
import { Status } from '../../components/Status';
import { useLeaveQuestion } from '../../logic/useLeaveQuestion';
import { Footer } from './Footer';
import { ProductReview } from './ProductReview';
import { useCodeEntry, type CodeEntry } from './useCodeEntry';

const ID = 'referral_by_code_screen';

const Outcome = ({ error, isApplied }: CodeEntry) => {
  const { t, tx } = useTranslation();
  if (!error && !isApplied) return null;
  return (
    <Text
      size={12}
      lineHeight={18}
      marginTop={8}
      color={error ? themeColors.destructive : themeColors.positive100}
    >
      {error ? tx(error) : t('onboarding_referral_input.success')}
    </Text>
  );
};

const CodeField = (entry: CodeEntry) => {
  const { t } = useTranslation();
  const { code, error, isApplied, isBusy, type } = entry;
  return (
    <Box marginTop={24}>
      <TextInput
        value={code}
        onChangeText={type}
        editable={!isApplied && !isBusy}
        autoCapitalize="none"
        autoCorrect={false}
        placeholder={t('onboarding_referral_input.place_holder')}
        right={isApplied || error ? <Status variant={isApplied ? 'success' : 'failed'} /> : undefined}
        accessibilityLabel="code"
        testIDScreen={ID}
      />
      <Outcome {...entry} />
    </Box>
  );
};

/** The customer types the code of whoever invited them. */
export const ReferralByCodeScreen = () => {
  const { t } = useTranslation();
  const isSignUp = useRouteParams('ReferralByCodeScreen').fromScreen !== 'UserProfileScreen';
  const entry = useCodeEntry();
  const leave = useLeaveQuestion();
  const finish = () => leave(entry.referrerName);
  const navigation = useNavigation();
  useBackHandler(() => {
    if (!isSignUp || !navigation.isFocused()) return false;
    finish();
    return true;
  });
  const texts = entry.isApplied
    ? ([
        'onboarding_referral_input.valid_code_title',
        'onboarding_referral_input.valid_code_description',
      ] as const)
    : (['onboarding_referral_input.title', 'onboarding_referral_input.description'] as const);

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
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
        <CodeField {...entry} />
        <ProductReview active={entry.isApplied} touchable={!isSignUp} />
      </ScrollView>
      <Footer entry={entry} isSignUp={isSignUp} onFinish={finish} testIDScreen={ID} />
    </Box>
  );
};
