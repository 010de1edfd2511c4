/*
 * Helps customers who withdraw in the partner's app: it shows the account code to sign in with,
 * links to the step-by-step guide, offers ways to get support, and opens the app. The code comes
 * from the stock slice and the app link from a configuration document, so either can be missing
 * while the rest of the screen works. No money is moved from here.
 */
import { RodizoLogo } from '@/assets/icons/RodizoLogo';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { Config } from '@/core/config';
import { StockRodizoValue } from '@/core/constants/stock';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useStartChat } from '@/core/support-chat';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showSuccessToast } from '@/core/toast';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  STText,
  WBankInfoCopyLine,
  WLink,
  WSubmitButton,
} from '@/libs/ui';
import { clipboard } from '@/platform/clipboard';
import { openUrl } from '@/platform/open-url';

const SCREEN = 'STRodizoWithdrawScreen';

/**
 * One line of the support block: a caption followed by a link.
 */
interface ContactProps {
  /**
   * A text key, translated inside Contact, whereas value arrives as finished text.
   */
  label: TextKey;
  /**
   * Just what the customer reads. The number or address that is opened sits in onPress, so the
   * wording around it can change freely.
   */
  value: string;
  accessibilityLabel: string;
  onPress: () => void;
}

const Contact = ({ label, value, accessibilityLabel, onPress }: ContactProps) => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" gap={8}>
      <STText>{t(label)}</STText>
      <WLink label={value} accessibilityLabel={accessibilityLabel} onPress={onPress} />
    </Box>
  );
};

/**
 * Three ways to reach support. Phone and email go through openUrl with the tel and mailto schemes,
 * and the chat starts inside the app.
 */
const Support = () => {
  const { t } = useTranslation();
  const startChat = useStartChat();
  // The same values feed both the visible text and the link, so what is shown and what is dialled
  // or written to stay the same.
  const { RODIZO_HOTLINE, RODIZO_EMAIL } = Config;
  return (
    <Box gap={12} paddingTop={24} borderTopWidth={1} borderTopColor={themeColors.breakLine}>
      <STText bold>{t('stock.rodizo_withdrawal.support_info')}</STText>
      <Contact
        label="stock.rodizo_withdrawal.hotline"
        value={t('stock.rodizo_withdrawal.hotline_value', { hotline: RODIZO_HOTLINE })}
        accessibilityLabel="hotline"
        onPress={() => void openUrl(`tel:${RODIZO_HOTLINE}`)}
      />
      <Contact
        label="stock.rodizo_withdrawal.email"
        value={t('stock.rodizo_withdrawal.email_value', { email: RODIZO_EMAIL })}
        accessibilityLabel="email"
        onPress={() => void openUrl(`mailto:${RODIZO_EMAIL}`)}
      />
      <Contact
        label="stock.rodizo_withdrawal.or"
        value={t('stock.rodizo_withdrawal.chat_with_mavelo')}
        accessibilityLabel="chat"
        onPress={() => void startChat()}
      />
    </Box>
  );
};

/** For customers who withdraw in the partner's own app: how to get in there. */
export const STRodizoWithdrawScreen = () => {
  const { t } = useTranslation();
  // Undefined as long as the slice has no account. The row then shows dashes and its copy link is
  // disabled, so the dashes can never be copied.
  const custodyCode = useAppSelector(({ stock }) => stock.rodizoAccount?.custody_code);
  const { data } = useSubscriberDocument<{ app_deeplink: string }>(DocumentPath.configs_stock_rodizo);
  // The submit button is disabled until the document supplies a link. The press handler tests it
  // again, which also narrows the type for openUrl.
  const link = data[StockRodizoValue.APP_DEEPLINK];
  const copyCode = async () => {
    // The fallback is there for the type, since the copy link cannot be pressed without a code.
    // The toast waits for the copy, so it does not appear if copying throws.
    await clipboard.copy(custodyCode ?? '');
    showSuccessToast(t('stock.st_copied'));
  };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('stock.rodizo_withdrawal.withdrawal')} testIDScreen={SCREEN} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 24 }}>
        <Box alignItems="center" gap={12}>
          <RodizoLogo width={64} height={64} />
          <STText bold size={20} lineHeight={28} textAlign="center">
            {t('stock.rodizo_withdrawal.rodizo')}
          </STText>
          <STText textAlign="center" color={themeColors.text80}>
            {t('stock.rodizo_withdrawal.withdrawal_description')}
          </STText>
          <WLink
            label={t('stock.rodizo_withdrawal.watch_withdraw_instruction')}
            accessibilityLabel="withdraw-instruction"
            onPress={() => navigate('STRodizoWithdrawGuideScreen')}
          />
        </Box>
        <Box gap={12} padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
          <STText bold>{t('stock.rodizo_withdrawal.your_login_info')}</STText>
          <WBankInfoCopyLine
            label="stock.rodizo_withdrawal.account_code"
            value={custodyCode ?? '----'}
            copyComponent={
              <WLink
                label={t('stock.rodizo_withdrawal.copy')}
                accessibilityLabel="copy-account-code"
                disabled={!custodyCode}
                onPress={copyCode}
              />
            }
            testIDScreen={SCREEN}
          />
          <STText size={12} lineHeight={18} color={themeColors.text70}>
            {t('stock.rodizo_withdrawal.password_description')}
          </STText>
        </Box>
        <Support />
      </ScrollView>
      <WSubmitButton
        label={t('stock.rodizo_withdrawal.open_rodizo_app')}
        accessibilityLabel="open-rodizo-app"
        disabled={!link}
        onPress={() => link && openUrl(link)}
        testIDScreen={SCREEN}
      />
    </Box>
  );
};
