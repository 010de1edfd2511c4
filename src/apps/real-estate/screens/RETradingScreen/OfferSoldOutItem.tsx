import type { Icon } from 'phosphor-react-native';
import { BedIcon } from 'phosphor-react-native/src/icons/Bed';
import { MapPinIcon } from 'phosphor-react-native/src/icons/MapPin';
import { RulerIcon } from 'phosphor-react-native/src/icons/Ruler';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Box, Caption, HStack, Text, WButton } from '@/libs/ui';
import type { PrimaryOffer } from '../../api/market';
import { Line, PlainCard } from '../../components/Card';
import { PropertyHead } from '../../components/PropertyHead';

interface OfferSoldOutItemProps {
  item: PrimaryOffer;
  index: number;
  onBuySecondary: () => void;
  testIDScreen: string;
}

interface BuildingInfo {
  area?: string | number;
  bedroom?: number;
}

const useMarks = ({ property }: PrimaryOffer): [icon: Icon, text?: string | number | null][] => {
  const { t } = useTranslation();
  const info = (property?.apartment_info ?? {}) as BuildingInfo;
  const marks: [Icon, (string | number | null)?][] = [[MapPinIcon, property?.address?.locality]];
  if (property?.property_class === 'shophouse') marks.push([RulerIcon, info.area]);
  if (property?.property_class === 'apartment')
    marks.push([
      BedIcon,
      t('re_trading.num_of_bedroom', { value: info.bedroom ?? '--', count: info.bedroom ?? 0 }),
    ]);
  return marks;
};

/** A property whose shares are all sold; some can be had from their holders. */
export const OfferSoldOutItem = ({ item, index, onBuySecondary, testIDScreen }: OfferSoldOutItemProps) => {
  const { t } = useTranslation();
  const marks = useMarks(item);
  const id = (part: string) => `${testIDScreen}.sold_out_item_${part}_${index}`;
  return (
    <PlainCard>
      <PropertyHead
        property={item.property}
        ids={{ image: `${id('image')}.image`, name: `${id('name')}.text` }}
      >
        <Box flexDirection="row" flexWrap="wrap" gap={12} testID={id('apartment')}>
          {marks.map(([MarkIcon, text], place) => (
            <Box key={place} flexDirection="row" alignItems="center" gap={4}>
              <MarkIcon size={14} color={themeColors.text60} />
              <Caption>{text || '--'}</Caption>
            </Box>
          ))}
        </Box>
      </PropertyHead>
      <Line />
      <HStack>
        <Box>
          <Caption testID={`${id('label_price_per_share')}.text`}>{t('re_trading.price_per_share')}</Caption>
          <Text bold testID={`${id('value_price_per_share')}.text`}>
            {inDong(item.price_per_share)}
          </Text>
        </Box>
        {item.price_confirmed ? (
          <WButton
            label={t('re_trading.buy_secondary')}
            accessibilityLabel="buy_secondary"
            paddingHorizontal={16}
            onPress={onBuySecondary}
          />
        ) : null}
      </HStack>
    </PlainCard>
  );
};
