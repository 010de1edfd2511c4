import { memo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOpenInsuranceRules } from '@/core/insurance';
import { useTranslation } from '@/core/texts';
import { Box, Image, SCREEN_PADDING_HORIZONTAL, SCREEN_WIDTH, WLink } from '@/libs/ui';
import { ISConsAndProsTable } from './ISConsAndProsTable';

interface ISInputHeaderProps {
  bannerSource: { uri: string };
  fromScreen: 'ISAutoInputScreen' | 'ISMotorInputScreen';
}

const BANNER = 200;
/** The table begins on the picture, below the vehicle. */
const TABLE_FROM = 100;

/** The head of a purchase form: what is insured, and the rules. */
export const ISInputHeader = memo(({ bannerSource, fromScreen }: ISInputHeaderProps) => {
  const { t } = useTranslation();
  const openRules = useOpenInsuranceRules(fromScreen);
  const { top } = useSafeAreaInsets();
  return (
    <Box paddingTop={top + TABLE_FROM}>
      <Box position="absolute" top={0} left={0} right={0}>
        <Image source={bannerSource} width={SCREEN_WIDTH} height={BANNER + top} resizeMode="cover" />
      </Box>
      <Box position="relative" paddingHorizontal={SCREEN_PADDING_HORIZONTAL} gap={12}>
        <ISConsAndProsTable type={fromScreen === 'ISAutoInputScreen' ? 'auto' : 'motor'} />
        <Box alignSelf="center">
          <WLink
            label={t('insurance.information_input.view_insurance_rules')}
            testID="view-insurance-rules"
            onPress={openRules}
          />
        </Box>
      </Box>
    </Box>
  );
});
