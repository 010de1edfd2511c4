import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { Caption } from '../info/Caption';
import { RemotePicture } from '../info/RemotePicture';
import { WGrowthRate } from './WGrowthRate';

export interface WMFDCAssetBriefProps {
  issuerImage: string;
  unitPrice?: number;
  growthRate?: number;
  /** Of the price. */
  decimalCount?: number;
  testIDScreen?: string;
}

/** What the customer should see of a fund while entering an amount. */
export const WMFDCAssetBrief = (props: WMFDCAssetBriefProps) => {
  const { issuerImage, unitPrice = 0, growthRate = 0, decimalCount = 0, testIDScreen = '' } = props;
  const { t } = useTranslation();
  const id = `${testIDScreen}.mf_input_asset_brief`;
  return (
    <Box
      testID={`${id}_container.box`}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap={12}
      padding={16}
      borderRadius={12}
      backgroundColor={themeColors.primary5}
    >
      <RemotePicture url={issuerImage} size={40} testID={`${testIDScreen}.mf_issuer_image.image`} />
      <Box flexShrink={1}>
        <Caption>{t('common.latest_unit_price')}</Caption>
        <Text bold testID={`${id}_unit_price.text`}>
          {unitPrice ? formatNumber(unitPrice, { showCurrency: true, decimalCount }) : '--'}
        </Text>
      </Box>
      <Box flexShrink={1} alignItems="flex-end" testID={`${id}_growth_rate_container.box`}>
        <Caption>{t('common.one_year_growth_rate')}</Caption>
        <WGrowthRate
          bold
          value={growthRate}
          accessibilityLabel="mf_input_asset_brief_growth_rates"
          testIDScreen={testIDScreen}
        />
      </Box>
    </Box>
  );
};
