import { ArrowRightIcon } from 'phosphor-react-native/src/icons/ArrowRight';
import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { CertificateIcon } from 'phosphor-react-native/src/icons/Certificate';
import { Config } from '@/core/config';
import { isMotorbikeCode, useOpenInsuranceRules } from '@/core/insurance';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, HStack, Text, TouchArea, WFacts, WInfoBox, type Fact } from '@/libs/ui';
import { openUrl } from '@/platform/open-url';
import { InsurancePolicyStatus } from '../../api/policies';
import { CertificateStatus } from '../../components/CertificateStatus';
import { dial, DialledText } from '../../components/DialledText';

const SCREEN = 'insurance.user_policy_screen';

interface NoticeCardProps {
  status?: string | null;
  onPress: () => void;
}

/** The certificate itself, or that it is being issued. */
export const NoticeCard = ({ status, onPress }: NoticeCardProps) => {
  const { t } = useTranslation();
  const isIssuing = status === InsurancePolicyStatus.PROCESSING;
  return (
    <WInfoBox
      testID="certificate_announce"
      flexDirection="row"
      alignItems="center"
      gap={12}
      paddingVertical={14}
    >
      <CertificateIcon size={28} color={themeColors.primary100} />
      <Text flex={1}>
        {t(isIssuing ? `${SCREEN}.notice.processing_content` : `${SCREEN}.notice.content`)}
      </Text>
      {isIssuing ? null : (
        <TouchArea testID="go-to-see-cert" flexDirection="row" alignItems="center" gap={4} onPress={onPress}>
          <Text bold color={themeColors.primary100}>
            {t(`${SCREEN}.notice.text_link`)}
          </Text>
          <ArrowRightIcon size={16} color={themeColors.primary100} />
        </TouchArea>
      )}
    </WInfoBox>
  );
};

interface UserPolicyInfoCardProps {
  status?: string | null;
  userPolicyInfo: readonly Fact[];
  transactionId?: string;
}

/** Who and what is insured, and for how long. */
export const UserPolicyInfoCard = ({ status, userPolicyInfo, transactionId }: UserPolicyInfoCardProps) => {
  const { t } = useTranslation();
  return (
    <WFacts
      testID="user-policy-info-card"
      facts={[
        [
          t(`${SCREEN}.info.status`),
          <CertificateStatus key="status" status={status} variant="ghost" size={14} />,
        ],
        ...userPolicyInfo,
      ]}
    >
      {transactionId ? (
        <TouchArea
          testID="see-policy-transaction-detail"
          flexDirection="row"
          alignItems="center"
          justifyContent="center"
          gap={4}
          paddingVertical={12}
          onPress={() => navigate('ISTransactionDetailScreen', { transactionId })}
        >
          <Text bold color={themeColors.primary100}>
            {t(`${SCREEN}.info.seeTransactionDetail`)}
          </Text>
          <CaretRightIcon size={16} color={themeColors.primary100} />
        </TouchArea>
      ) : null}
    </WFacts>
  );
};

interface LinkRowProps {
  label: string;
  testID: string;
  onPress: () => void;
}

const LinkRow = ({ label, testID, onPress }: LinkRowProps) => (
  <TouchArea testID={testID} onPress={onPress}>
    <HStack paddingVertical={14}>
      <Text semiBold>{label}</Text>
      <CaretRightIcon size={16} color={themeColors.text60} />
    </HStack>
  </TouchArea>
);

/** The rules, and how to claim. */
export const InsuranceGuideCard = ({ policyCode }: { policyCode?: string | null }) => {
  const { t } = useTranslation();
  const openRules = useOpenInsuranceRules('ISUserPolicyDetail');
  return (
    <WInfoBox testID="insurance-guide-card">
      <LinkRow label={t(`${SCREEN}.insurance_rules`)} testID="see-insurance_rules" onPress={openRules} />
      <Box height={1} backgroundColor={themeColors.breakLine} />
      <LinkRow
        label={t(`${SCREEN}.claiming_guide`)}
        testID="see-claiming_guide"
        onPress={() => navigate('ISFAQScreen', { type: isMotorbikeCode(policyCode) ? 'motor' : 'auto' })}
      />
    </WInfoBox>
  );
};

const INSURER = 'PVI';

/** The insurer whose claim lines we know. */
const InsurersLines = () => {
  const { t } = useTranslation();
  const { INSURER_MOTORBIKE_CLAIMS, INSURER_CAR_CLAIMS, INSURER_CLAIMS_EMAIL } = Config;
  return (
    <>
      <Text
        color={themeColors.text70}
      >{`${t(`${SCREEN}.claiming_contact.hotline`, { name: INSURER })}:`}</Text>
      <DialledText
        text={`${SCREEN}.claiming_contact.motobike`}
        values={{ phone: INSURER_MOTORBIKE_CLAIMS }}
        onPress={() => dial(INSURER_MOTORBIKE_CLAIMS)}
        testID="claiming_contact.motobike"
      />
      <DialledText
        text={`${SCREEN}.claiming_contact.car`}
        values={{ phone: INSURER_CAR_CLAIMS }}
        onPress={() => dial(INSURER_CAR_CLAIMS)}
        testID="claiming_contact.car"
      />
      <DialledText
        text={`${SCREEN}.claiming_contact.email`}
        values={{ email: INSURER_CLAIMS_EMAIL }}
        onPress={() => openUrl(`mailto:${INSURER_CLAIMS_EMAIL}`)}
        testID="claiming_contact.email"
      />
    </>
  );
};

/** Whom to call after an accident: with any other insurer we help ourselves. */
export const ClaimingGuideCard = ({ insurer }: { insurer?: string | null }) => {
  const { t } = useTranslation();
  const { SUPPORT_HOTLINE } = Config;
  return (
    <WInfoBox paddingVertical={14}>
      <Text bold>{t(`${SCREEN}.claiming_contact.title`, { name: insurer ?? INSURER })}</Text>
      <Box height={1} marginVertical={12} backgroundColor={themeColors.breakLine} />
      {!insurer || insurer === INSURER ? (
        <InsurersLines />
      ) : (
        <DialledText
          text="insurance.faq_screen.mavelo_contact"
          values={{ phone: SUPPORT_HOTLINE }}
          onPress={() => dial(SUPPORT_HOTLINE)}
          testID="claiming_contact.support"
        />
      )}
    </WInfoBox>
  );
};
