/*
 * Frames the partner's page with a navigation bar, a notice for logins and a question before
 * leaving. The hook beside it holds the state: its handlers go to the web view, and its leave
 * either goes back at once or opens the question.
 */
import { goBack } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, STWarningBox, WConfirmModal } from '@/libs/ui';
import { WebPage } from '@/screens/WebViewScreen/WebPage';
import { usePartnerPage } from './usePartnerPage';

const ID = 'STRodizoWebview';

/** A page of the partner securities firm. The addresses that it leads to tell how the customer's work there has ended. */
export const STRodizoWebview = () => {
  const { t } = useTranslation();
  // What is left in reports are the web view's handlers, so whatever else the hook returns without
  // being named here reaches WebPage too.
  const { url, variant, leave, isLeaving, stay, ...reports } = usePartnerPage();
  // Apart from opening an account, only a route with warningWhenCancel leads to the question.
  const question = variant === 'ACCOUNT' ? 'leave_opening' : 'leave_order';
  return (
    <Box flex={1} backgroundColor={themeColors.white}>
      <NavigationBar title={t(`stock.rodizo_webview.${variant}`)} onBack={leave} testIDScreen={ID} />
      {/* The login may have opened by itself. */}
      {variant === 'LOGIN' && (
        <Box flexDirection="row" padding={16} backgroundColor={themeColors.background700}>
          <STWarningBox content={t('stock.rodizo_webview.login_ended')} />
        </Box>
      )}
      <WebPage url={url} isExact {...reports} testIDScreen={ID} />
      <WConfirmModal
        visible={isLeaving}
        title={t(`stock.rodizo_webview.${question}`)}
        content={t(`stock.rodizo_webview.${question}_description`)}
        leftLabel={t('stock.rodizo_webview.stay')}
        rightLabel={t('stock.rodizo_webview.leave')}
        accessibilityLabel="leave-partner-page"
        onDismiss={stay}
        onAgree={() => {
          stay();
          // Calling leave here would only ask again.
          goBack();
        }}
      />
    </Box>
  );
};
