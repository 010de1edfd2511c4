import { MedalIcon } from 'phosphor-react-native/src/icons/Medal';
import { memo } from 'react';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Image,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  TouchArea,
  WGrowthRate,
  WMFClass,
  type MFListItem,
} from '@/libs/ui';
import { yearGrowthOf } from '../../logic/catalogue';

const ID = 'mf_listing_screen';
const COUNT = 5;

const HotCard = ({ fund }: { fund: MFListItem }) => {
  const { t } = useTranslation();
  const growth = yearGrowthOf(fund);
  return (
    <TouchArea
      testID={`${ID}.hot_${fund.code}.touch_area`}
      label={fund.code ?? undefined}
      minWidth={170}
      padding={12}
      gap={8}
      borderRadius={16}
      backgroundColor={themeColors.primary5}
      onPress={() => navigate('MFDetailScreen', { id: fund.id ?? '', fromSection: 'hot' })}
    >
      <Box flexDirection="row" alignItems="center" gap={8}>
        <Image
          source={{ uri: fund.issuer?.image ?? undefined }}
          width={40}
          height={40}
          borderRadius={20}
          useFastImage
        />
        <Box>
          <Text bold>{fund.code}</Text>
          <WMFClass mfClass={fund.class ?? ''} testIDScreen={ID} accessibilityLabel="hot" />
        </Box>
      </Box>
      <Box
        alignSelf="flex-start"
        paddingHorizontal={8}
        paddingVertical={4}
        borderRadius={100}
        backgroundColor={growth < 0 ? themeColors.destructive10 : themeColors.positive10}
      >
        <WGrowthRate
          value={growth}
          suffix={growth ? ` (1 ${t('common.year')})` : ''}
          accessibilityLabel="hot"
          testIDScreen={ID}
        />
      </Box>
    </TouchArea>
  );
};

/** The funds that the server names first. */
export const HotSection = memo(({ data }: { data: readonly MFListItem[] }) => {
  const { t } = useTranslation();
  return (
    <Box marginHorizontal={-SCREEN_PADDING_HORIZONTAL} marginBottom={24}>
      <Box flexDirection="row" alignItems="center" gap={8} marginHorizontal={SCREEN_PADDING_HORIZONTAL}>
        <MedalIcon size={22} weight="fill" color={themeColors.warning100} />
        <Text bold size={16} lineHeight={24}>
          {t('mf_listing.hot_section_title')}
        </Text>
      </Box>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={{ marginTop: 12 }}
        contentContainerStyle={{ gap: 12, paddingHorizontal: SCREEN_PADDING_HORIZONTAL }}
      >
        {data.slice(0, COUNT).map((fund) => (
          <HotCard key={fund.id} fund={fund} />
        ))}
      </ScrollView>
    </Box>
  );
});
