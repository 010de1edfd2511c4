import { LinearGradient } from 'expo-linear-gradient';
import { ChartLineUpIcon } from 'phosphor-react-native/src/icons/ChartLineUp';
import { StackIcon } from 'phosphor-react-native/src/icons/Stack';
import { useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { colorSet } from '@/core/theme';
import { formatNumber, inDong } from '@/core/utils';
import { Box, Text } from '@/libs/ui';
import type { PackageDetail } from '../../api/packages';
import { SummaryBox } from './SummaryBox';

const GROUND = [colorSet.opulentBlue100, '#003399'] as const;
const GOLD_GROUND = ['#5C4728', '#2E2820'] as const;

interface SummaryProps {
  detail: Pick<PackageDetail, 'amount' | 'paid_amount' | 'interest_amount' | 'num_of_shares'>;
  testIDScreen: string;
}

/** What was paid of the whole, and what that has brought. */
export const Summary = ({ detail, testIDScreen }: SummaryProps) => {
  const { t } = useTranslation();
  const { amount, paid_amount, interest_amount, num_of_shares } = detail;
  const part = amount ? Math.min(1, (paid_amount ?? 0) / amount) : 0;
  return (
    <LinearGradient
      colors={useIsPremium() ? GOLD_GROUND : GROUND}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={{ padding: 20, borderRadius: 20 }}
    >
      <Text color="#FFFFFF">{t('re_package_detail.paid_amount')}</Text>
      <Text bold size={28} lineHeight={38} color="#FFFFFF" numberOfLines={1} adjustsFontSizeToFit>
        {inDong(paid_amount)}
      </Text>
      <Box height={6} marginVertical={8} borderRadius={3} backgroundColor="#FFFFFF40">
        <Box height={6} width={`${part * 100}%`} borderRadius={3} backgroundColor="#FFFFFF" />
      </Box>
      <Text size={12} lineHeight={18} color="#FFFFFF">
        {t('re_package_detail.of_amount', { amount: inDong(amount) })}
      </Text>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap={12} marginTop={16}>
        <SummaryBox
          label={t('re_package_detail.shares')}
          icon={StackIcon}
          content={num_of_shares === null ? '--' : formatNumber(num_of_shares)}
          testIDScreen={testIDScreen}
        />
        <SummaryBox
          label={t('re_package_detail.interest')}
          icon={ChartLineUpIcon}
          content={inDong(interest_amount, 'always')}
          testIDScreen={testIDScreen}
        />
      </Box>
    </LinearGradient>
  );
};
