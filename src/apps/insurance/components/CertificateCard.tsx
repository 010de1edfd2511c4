import { memo } from 'react';
import { iconOf } from '@/core/insurance';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { Box, Card, HStack, Text, VehicleIcon } from '@/libs/ui';
import { getExtraDataByCode, type InsurancePolicy } from '../api/policies';
import { CertificateStatus } from './CertificateStatus';

interface CertificateCardProps {
  id: string;
  policyNumber: string;
  name: string;
  status?: string | null;
  iconUrl?: string;
  chassis: string;
  owner: string;
}

const CARD = 'insurance.management_screen.cert_tab.cert_card';

/** A policy, as the list of certificates shows it. */
export const CertificateCard = memo((props: CertificateCardProps) => {
  const logEvent = useLogEvent();
  const { id, policyNumber, name, status, iconUrl, chassis, owner } = props;
  const { t } = useTranslation();
  const open = () => {
    logEvent('insurance_click_policy', { from_screen: 'PolicyListingScreen', policyId: id });
    navigate('ISUserPolicyDetail', { policyId: id });
  };
  return (
    <Card variant="flat" testID={`cert_${id}`} onPress={open}>
      <HStack gap={12}>
        <Text bold flex={1} color={themeColors.text60}>
          {name}
        </Text>
        <CertificateStatus status={status} />
      </HStack>
      <Box height={1} marginVertical={12} backgroundColor={themeColors.breakLine} />
      <Box flexDirection="row" alignItems="center" gap={12}>
        <VehicleIcon url={iconUrl} />
        <Box flex={1}>
          <Text bold>{t(`${CARD}.chassis`, { chassis })}</Text>
          <Text color={themeColors.text70}>{t(`${CARD}.owner`, { name: owner })}</Text>
          <Text color={themeColors.text70}>{t(`${CARD}.cert_id`, { id: policyNumber })}</Text>
        </Box>
      </Box>
    </Card>
  );
});

export const certificateOf = ({ id, policy_number, status, plan, extra_info_list }: InsurancePolicy) => (
  <CertificateCard
    id={id}
    policyNumber={policy_number || '--'}
    name={plan?.name ?? ''}
    status={status}
    iconUrl={iconOf(plan?.policy_type)}
    chassis={getExtraDataByCode(extra_info_list, 'VEHICLE_INSURANCE_VIN_NUMBER')?.value ?? ''}
    owner={getExtraDataByCode(extra_info_list, 'VEHCILE_INSURANCE_DRIVER_NAME')?.value ?? ''}
  />
);
