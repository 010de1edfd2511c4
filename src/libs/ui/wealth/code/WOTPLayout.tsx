import { BookOpenIcon } from 'phosphor-react-native/src/icons/BookOpen';
import { PaperPlaneTiltIcon } from 'phosphor-react-native/src/icons/PaperPlaneTilt';
import { useState, type ReactNode } from 'react';
import { OTP_LENGTH } from '@/core/constants';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatEmail, formatPhone, nationalNumber } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { ScrollView } from '../../atoms/ScrollView';
import { Text } from '../../atoms/Text';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { NavigationBar } from '../../molecules/NavigationBar';
import { RichText } from '../../molecules/RichText';
import { TypingPage } from '../../templates/TypingPage';
import { CodeBoxes } from './CodeBoxes';
import { PressableRow } from './PressableRow';
import { isEmailTarget, type CodeTarget } from './sendCode';
import { useOneTimeCode, type Delivery } from './useOneTimeCode';
import { WOTPGuideModal } from './WOTPGuideModal';

export interface WOTPLayoutProps {
  /** Above the title: what the code is for. */
  picture?: ReactNode;
  title?: string;
  /** The phone number or e-mail address that receives the code. */
  input?: string;
  type?: CodeTarget;
  otpLength?: number;
  /** Takes the code when the customer confirms; the boxes empty when it has finished. */
  onSubmit: (code: string) => unknown;
  /** The owner's own way of sending, on open and on resend. */
  onSendOTP?: () => unknown;
  /** The code is taken from its message also when the owner sends it. */
  readsMessage?: boolean;
  alternateEmailAPI?: boolean;
  /** Masks the target. */
  hideInfo?: boolean;
  testIDScreen?: string;
  /** The owner draws the screen's frame. */
  useAsTemplate?: boolean;
  /** Said above the target once a code is on its way; may mark bold stretches, and name the target itself. */
  receiveContent?: string;
  hideResendOTP?: boolean;
  /** How a new code comes, where none can be sent from here. */
  newCodeHint?: string;
  hideCommonError?: boolean;
  submitButtonDisabled?: boolean;
  loading?: boolean;
  /** false when the owner has sent the code already. */
  enableAutoSendOTP?: boolean;
}

interface TargetProps extends WOTPLayoutProps {
  delivery: Delivery;
}

const Target = ({ delivery, input = '', type = 'phone', hideInfo, testIDScreen, ...props }: TargetProps) => {
  const { t } = useTranslation();
  const [target, mask] = isEmailTarget(type) ? [input, formatEmail] : [nationalNumber(input), formatPhone];
  const lines = {
    'on its way': t('otp_layout.sending_otp'),
    sent: props.receiveContent ?? t('otp_layout.received_otp_from_mavelo'),
    'not sent': t('otp_layout.otp_not_sent'),
  };
  const line = lines[delivery];
  return (
    <>
      {props.picture}
      <Text bold size={24} lineHeight={32}>
        {props.title ?? t('otp_layout.input_otp')}
      </Text>
      <RichText
        text={line}
        marginTop={12}
        color={delivery === 'not sent' ? themeColors.destructiveText : themeColors.text70}
      />
      {target && line.includes(target) ? null : (
        <Text bold size={16} lineHeight={24} testID={`${testIDScreen}.target.text`}>
          {hideInfo ? mask(target) : target}
        </Text>
      )}
    </>
  );
};

interface HelpProps extends WOTPLayoutProps {
  seconds: number;
  resend: () => void;
}

const Help = ({
  seconds,
  resend,
  type = 'phone',
  hideResendOTP,
  newCodeHint,
  hideCommonError,
  testIDScreen,
}: HelpProps) => {
  const { t } = useTranslation();
  const [isGuideVisible, setIsGuideVisible] = useState(false);
  const resendLabel = t('otp_layout.resend_otp');
  return (
    <Box alignItems="center" marginTop={40}>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="center">
        <Text marginRight={8} color={seconds ? themeColors.text40 : themeColors.text100}>
          {t('otp_layout.not_received_otp')}
        </Text>
        {hideResendOTP ? null : (
          <PressableRow
            label={seconds ? `${resendLabel} (${seconds}s)` : resendLabel}
            icon={<PaperPlaneTiltIcon size={18} color={themeColors.primary100} />}
            disabled={seconds > 0}
            onPress={resend}
            accessibilityLabel="send_otp"
            testIDScreen={testIDScreen}
          />
        )}
      </Box>
      {newCodeHint ? <Text textAlign="center">{newCodeHint}</Text> : null}
      {hideCommonError || isEmailTarget(type) ? null : (
        <Box marginTop={8}>
          <PressableRow
            label={t('otp_layout.see_common_error')}
            icon={<BookOpenIcon size={18} color={themeColors.primary100} />}
            onPress={() => setIsGuideVisible((wasVisible) => !wasVisible)}
            accessibilityLabel="toggle_guide_modal"
            testIDScreen={testIDScreen}
          />
        </Box>
      )}
      <WOTPGuideModal
        isVisible={isGuideVisible}
        onClose={() => setIsGuideVisible(false)}
        testIDScreen={testIDScreen}
      />
    </Box>
  );
};

/** Sends a one-time code and takes it from the customer; whether it is right is for the owner to say. */
export const WOTPLayout = (props: WOTPLayoutProps) => {
  const { type = 'phone', otpLength = OTP_LENGTH, testIDScreen = '', useAsTemplate, loading } = props;
  const { alternateEmailAPI = false, enableAutoSendOTP = true, submitButtonDisabled } = props;
  const { t } = useTranslation();
  const { code, delivery, seconds, hiddenField, focus, sendOTP, take, submit } = useOneTimeCode({
    ...props,
    type,
    otpLength,
    alternateEmailAPI,
    enableAutoSendOTP,
  });

  return (
    <TypingPage>
      {useAsTemplate ? null : <NavigationBar shadow={false} testIDScreen={testIDScreen} />}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}
      >
        <Target {...props} delivery={delivery} testIDScreen={testIDScreen} />
        <CodeBoxes
          code={code}
          length={otpLength}
          onPress={() => focus(0)}
          field={{ ref: hiddenField, onChangeText: take }}
          testIDScreen={testIDScreen}
        />
        <Button
          marginTop={48}
          label={t('common.confirm')}
          accessibilityLabel="submit_otp"
          testIDScreen={testIDScreen}
          disabled={code.length < otpLength || submitButtonDisabled}
          loading={loading}
          onPress={submit}
        />
        <Help {...props} testIDScreen={testIDScreen} seconds={seconds} resend={sendOTP} />
      </ScrollView>
    </TypingPage>
  );
};
