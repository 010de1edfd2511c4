import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Text, underWhite, type TextProps } from '@/libs/ui';
import { InsurancePolicyStatus } from '../api/policies';

interface CertificateStatusProps extends Omit<TextProps, 'children'> {
  status?: string | null;
  /** "ghost": the text alone. */
  variant?: 'badge' | 'ghost';
}

const LABELS = {
  [InsurancePolicyStatus.NEW]: ['new', 'green100'],
  [InsurancePolicyStatus.PROCESSING]: ['processing', 'warning100'],
  [InsurancePolicyStatus.SUCCESS]: ['available', 'green100'],
  [InsurancePolicyStatus.FAILED]: ['failed', 'red100'],
  [InsurancePolicyStatus.CANCELLED]: ['cancelled', 'red100'],
  [InsurancePolicyStatus.EXPIRED]: ['expired', 'red100'],
} as const;

/** Where a policy stands; one that the app doesn't know draws nothing. */
export const CertificateStatus = ({
  status,
  variant = 'badge',
  size = 12,
  ...text
}: CertificateStatusProps) => {
  const { t } = useTranslation();
  const label = status && status in LABELS ? LABELS[status as keyof typeof LABELS] : undefined;
  if (!label) return null;
  const [name, color] = label;
  const isBadge = variant === 'badge';
  return (
    <Box
      borderRadius={24}
      paddingHorizontal={isBadge ? 8 : 0}
      paddingVertical={isBadge ? 3 : 0}
      backgroundColor={isBadge ? underWhite(themeColors[color]) : undefined}
    >
      <Text
        semiBold
        size={size}
        lineHeight={isBadge ? size + 4 : 22}
        color={isBadge ? themeColors.white : themeColors[color]}
        {...text}
      >
        {t(`insurance.management_screen.cert_tab.cert_card.status.${name}`)}
      </Text>
    </Box>
  );
};
