import { StockWebviewSupport } from '@/core/constants/stock';
import { useDisclosure } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { getStockWebviewSupport, openLinkInAppBrowser } from '@/core/stock';
import { useAppSelector } from '@/core/state';
import { useStartChat } from '@/core/support-chat';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showError } from '@/core/toast';
import { Box, RichText, STButton, STText, STUnsuportedBottomSheet, WLink } from '@/libs/ui';
import { openInbox } from '@/platform/mail-inbox';
import { STWSEKYCStepItem } from '../../components/STWSEKYCStepItem';
import { signaturePageOf } from '../../logic/opening';

interface NextProps {
  text: TextKey;
  button?: { title: TextKey; accessibilityLabel: string; onPress: () => void };
  /** What the customer may miss; support helps then. */
  question: TextKey;
}

/** What the customer does now. */
const Next = ({ text, button, question }: NextProps) => {
  const { t } = useTranslation();
  const startChat = useStartChat();
  return (
    <>
      <RichText text={text} color={themeColors.text80} />
      {button ? (
        <STButton
          width="auto"
          alignSelf="flex-start"
          style={{ minWidth: 100 }}
          {...button}
          title={t(button.title)}
        />
      ) : null}
      <Box flexDirection="row" flexWrap="wrap" columnGap={6}>
        <STText color={themeColors.text70}>{t(question)}</STText>
        <WLink
          label={t('stock.open_ws_account.contact_customer_label')}
          accessibilityLabel="open-chat"
          onPress={() => void startChat()}
        />
      </Box>
    </>
  );
};

/** The broker has written: the contract, or that the account is there. Whoever has no confirmed address gets it by SMS. */
const Letter = ({ text, smsText = text }: { text: TextKey; smsText?: TextKey }) => {
  const { t } = useTranslation();
  const hasEmail = useAppSelector(({ user }) => !!user?.email && !!user.verified_email);
  const open = () => void openInbox().catch(() => showError(t('stock.open_ws_account.no_mail_app')));
  return hasEmail ? (
    <Next
      text={text}
      button={{
        title: 'stock.open_ws_account.open_email_label',
        accessibilityLabel: 'open-email',
        onPress: open,
      }}
      question="stock.open_ws_account.have_not_received_an_email_label"
    />
  ) : (
    <Next text={smsText} question="stock.open_ws_account.have_not_received_an_sms_label" />
  );
};

/** The customer lets the app trade: the last signature. */
const Signature = ({ refId }: { refId: string }) => {
  const { isVisible, onShow, onHide } = useDisclosure();
  const sign = () => {
    const support = getStockWebviewSupport();
    if (support === StockWebviewSupport.WEBVIEW) return navigate('STACBSDelegacyWebView', { refId });
    if (support === StockWebviewSupport.IN_APP_BROWSER)
      return void openLinkInAppBrowser(signaturePageOf(refId));
    return onShow();
  };
  return (
    <>
      <Next
        text="stock.open_ws_account.complete_description"
        button={{
          title: 'stock.open_ws_account.complete_label',
          accessibilityLabel: 'complete',
          onPress: sign,
        }}
        question="stock.open_ws_account.can_not_see_the_link_label"
      />
      <STUnsuportedBottomSheet visible={isVisible} onModalButtonPress={onHide} />
    </>
  );
};

interface STWSEKYCSuccessProps {
  successIndex?: 2 | 3 | 4;
  refId?: string | null;
}

/** The broker knows the customer: which step of the opening is next. */
export const STWSEKYCSuccess = ({ successIndex, refId }: STWSEKYCSuccessProps) => {
  const { t } = useTranslation();
  const isSigned = successIndex !== 2;
  return (
    <>
      <STText marginBottom={4} color={themeColors.text80}>
        {t(
          isSigned
            ? 'stock.open_ws_account.open_acbs_account_succeed_desc'
            : 'stock.open_ws_account.ekyc_succeed_desc',
        )}
      </STText>
      {successIndex ? (
        <>
          <STWSEKYCStepItem success index={1} title="stock.open_ws_account.step_1_title" />
          <STWSEKYCStepItem
            success={isSigned}
            active={!isSigned}
            index={2}
            title="stock.open_ws_account.step_2_title"
          >
            <Letter
              text="stock.open_ws_account.step_1_desc"
              smsText="stock.open_ws_account.step_1_desc_sms"
            />
          </STWSEKYCStepItem>
          <STWSEKYCStepItem active={isSigned} index={3} title="stock.open_ws_account.step_3_title">
            {!isSigned ? null : successIndex === 4 && refId ? (
              <Signature refId={refId} />
            ) : (
              <Letter text="stock.open_ws_account.step_3_des" />
            )}
          </STWSEKYCStepItem>
        </>
      ) : null}
    </>
  );
};
