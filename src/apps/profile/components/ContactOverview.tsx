import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { WarningIcon } from 'phosphor-react-native/src/icons/Warning';
import { useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  SupportLinks,
  Text,
  Unseen,
  WLink,
  WSubmitButton,
  WTextInput,
} from '@/libs/ui';

interface ContactOverviewProps {
  title: string;
  value: string;
  isVerified: boolean;
  /** What an unverified contact is asked for. */
  unverifiedNotice: string;
  field: string;
  onBack: () => void;
  change?: { accessibilityLabel: string; onPress: () => void };
  verify: { accessibilityLabel: string; onPress: () => void };
  testIDScreen: string;
}

/** A phone number or e-mail address that the customer has, and what is left to do about it. */
export const ContactOverview = (props: ContactOverviewProps) => {
  const { title, value, isVerified, unverifiedNotice, field, onBack, change, verify, testIDScreen } = props;
  const { t } = useTranslation();
  const isPremium = useIsPremium();
  const mustVerify = !!value && !isVerified;
  const StateIcon = isVerified ? CheckCircleIcon : WarningIcon;
  const hints = [t('update_info.notice'), change ? '' : t('update_info.notice_fixed')];
  const notice = (
    <Text color={themeColors.text70}>{mustVerify ? unverifiedNotice : hints.join(' ').trim()}</Text>
  );
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={title}
        onBack={onBack}
        right={change ? <WLink label={t('update_info.change')} {...change} /> : null}
        testIDScreen={testIDScreen}
      />
      <Box flex={1} padding={SCREEN_PADDING_HORIZONTAL} gap={16}>
        <WTextInput
          bold
          label={title}
          value={value}
          placeholder={t('user_profile.none')}
          editable={false}
          accessibilityLabel={field}
          right={
            value ? (
              <Box>
                <Unseen>{t(isVerified ? 'side_menu.verified' : 'common.not_verified')}</Unseen>
                <StateIcon
                  size={20}
                  weight="fill"
                  color={isVerified ? themeColors.interestColor : themeColors.warning}
                />
              </Box>
            ) : null
          }
          testIDScreen={testIDScreen}
        />
        {isPremium ? (
          notice
        ) : (
          <Box padding={16} borderRadius={12} backgroundColor={themeColors.surfacePrimary}>
            {notice}
          </Box>
        )}
        {change ? null : <SupportLinks />}
      </Box>
      {mustVerify ? (
        <WSubmitButton label={t('update_info.verify_by_otp')} {...verify} testIDScreen={testIDScreen} />
      ) : null}
    </Box>
  );
};
