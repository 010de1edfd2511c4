import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { CitizenIdentificationIcon } from '@/assets/icons/CitizenIdentificationIcon';
import { IdentityCardIcon } from '@/assets/icons/IdentityCardIcon';
import { PassportIcon } from '@/assets/icons/PassportIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Text, TouchArea } from '@/libs/ui';

const OTHER = {
  Icon: IdentityCardIcon,
  title: 'kyc.select_kyc_method.identity_card_label',
  label: 'identify_card',
} as const;

const KINDS = {
  cccd: {
    Icon: CitizenIdentificationIcon,
    title: 'kyc.select_kyc_method.citizen_identification_label',
    label: 'citizen_identification',
  },
  hc: { Icon: PassportIcon, title: 'kyc.select_kyc_method.passport_label', label: 'passport' },
} as const;

interface KYCMethodItemProps {
  kind: string;
  onPress: () => void;
  testIDScreen: string;
}

export const KYCMethodItem = ({ kind, onPress, testIDScreen }: KYCMethodItemProps) => {
  const { t } = useTranslation();
  const { Icon, title, label } = kind in KINDS ? KINDS[kind as keyof typeof KINDS] : OTHER;
  return (
    <TouchArea
      testID={`${testIDScreen}.kyc_type_${label}_wrapper.touch_area`}
      flexDirection="row"
      alignItems="center"
      gap={12}
      minHeight={60}
      paddingHorizontal={16}
      borderRadius={12}
      backgroundColor={themeColors.surfacePrimary}
      onPress={onPress}
    >
      <Icon width={28} height={28} color={themeColors.primary100} />
      <Text bold flex={1}>
        {t(title)}
      </Text>
      <CaretRightIcon size={16} color={themeColors.text60} />
    </TouchArea>
  );
};
