import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import { inUnitPrice } from '@/core/funds';
import { useAppSelector } from '@/core/state';
import i18n, { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDayInVietnam } from '@/core/utils';
import { Box, Caption, Image, SCREEN_PADDING_HORIZONTAL, Text, TooltipButton, WMFClass } from '@/libs/ui';
import type { FundPage } from '../../api/funds';
import { GrowthBrief } from './growth/GrowthBrief';

const ID = 'mf_detail_screen';

const Name = ({ mf }: { mf: FundPage }) => {
  const { tx } = useTranslation();
  const explained = `mf_detail.tooltip_class_${mf.class}`;
  return (
    <Box flexDirection="row" gap={12}>
      <Image
        source={{ uri: mf.issuer?.image ?? undefined }}
        width={48}
        height={48}
        borderRadius={24}
        useFastImage
      />
      <Box flex={1}>
        <Box flexDirection="row" alignItems="center" gap={8}>
          <Text bold size={18} lineHeight={26}>
            {mf.code}
          </Text>
          <WMFClass mfClass={mf.class ?? ''} alignSelf="center" testIDScreen={ID} />
          {i18n.exists(explained) ? (
            <TooltipButton
              content={tx(explained)}
              icon={<InfoIcon size={16} color={themeColors.text60} />}
              accessibilityLabel="mf_class"
              testIDScreen={ID}
            />
          ) : null}
        </Box>
        <Text color={themeColors.text70}>{tx(mf.name ?? '')}</Text>
      </Box>
    </Box>
  );
};

/** Which fund it is, what a unit costs, and its growth in a year. */
export const BriefSection = ({ mf }: { mf: FundPage }) => {
  const { t } = useTranslation();
  const { unit_price, date } = mf.latest_unit_price ?? {};
  const partnerDate = useAppSelector(
    ({ openROVOV }) => openROVOV.partner?.funds?.find((fund) => fund?.code === mf.code)?.nav_date,
  );
  const card = { flex: 1, padding: 12, borderRadius: 12, backgroundColor: themeColors.primary5 };
  return (
    <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} gap={16}>
      <Name mf={mf} />
      <Box flexDirection="row" gap={12}>
        <Box {...card}>
          <Caption>
            {t('mf_detail.latest_price', { date: formatDayInVietnam(partnerDate ?? date) || '--' })}
          </Caption>
          <Text bold testID={`${ID}.unit_price.text`}>
            {inUnitPrice(unit_price)}
          </Text>
        </Box>
        <GrowthBrief {...card} mf={mf} monthRange={12} testIDScreen={`${ID}.brief`} />
      </Box>
    </Box>
  );
};
