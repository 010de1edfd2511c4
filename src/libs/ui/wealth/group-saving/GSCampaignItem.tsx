import { ClockIcon } from 'phosphor-react-native/src/icons/Clock';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { findWayToCampaign, type GSCampaign } from '@/core/group-saving';
import { useOpening } from '@/core/hooks';
import { useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatLastDay } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { HStack } from '../../molecules/HStack';

const HEIGHT = 180;
const STRIP = 60;
const BLUR = Platform.OS === 'android' ? 3 : 8;
/** Navy: black would turn the colours of the picture to mud. The gold look's own pictures are dark and warm. */
const VEIL = '#14275299';
const WARM_VEIL = '#1F1811B3';
const useVeil = () => (useIsPremium() ? WARM_VEIL : VEIL);

interface GSCampaignItemProps {
  item?: GSCampaign;
  testIDScreen?: string;
  style?: StyleProp<ViewStyle>;
}

const Figure = ({ value, label }: { value: string; label: string }) => (
  <Box>
    <Text bold color={themeColors.white}>
      {value}
    </Text>
    <Text size={12} lineHeight={18} color={themeColors.white}>
      {label}
    </Text>
  </Box>
);

const Chip = ({ icon, children }: { icon?: ReactNode; children: ReactNode }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    flexShrink={icon ? 0 : 1}
    gap={4}
    paddingHorizontal={10}
    paddingVertical={4}
    borderRadius={100}
    backgroundColor={useVeil()}
  >
    {icon}
    <Text bold={!icon} size={12} lineHeight={18} numberOfLines={1} color={themeColors.white}>
      {children}
    </Text>
  </Box>
);

/** The lower part of the picture, out of focus, so that words can be read on it. */
const Strip = ({ image, children }: { image: string; children: ReactNode }) => (
  <Box position="absolute" left={0} right={0} bottom={0} height={STRIP} overflow="hidden">
    <Image
      source={{ uri: image }}
      blurRadius={BLUR}
      position="absolute"
      left={0}
      right={0}
      bottom={0}
      height={HEIGHT}
    />
    <Box style={StyleSheet.absoluteFill} backgroundColor={useVeil()} />
    <HStack flex={1} paddingHorizontal={16}>
      {children}
    </HStack>
  </Box>
);

/** A campaign in which groups are formed now; it opens the customer's own group there, or what it offers. */
export const GSCampaignItem = ({ item, testIDScreen = '', style }: GSCampaignItemProps) => {
  const { t } = useTranslation();
  const [open] = useOpening(() => findWayToCampaign(item));
  if (!item) return null;
  const { pid, name, image, groupSize, estimateGroupCount: groups, groupCreationEndDate: end } = item;
  return (
    <TouchArea
      testID={`${testIDScreen}.campaign_${pid}.touch_area`}
      spokenLabel={name ?? ''}
      height={HEIGHT}
      borderRadius={16}
      overflow="hidden"
      backgroundColor={themeColors.primary10}
      style={style}
      onPress={open}
    >
      <Image source={{ uri: image ?? '' }} useFastImage width="100%" height="100%" resizeMode="cover" />
      <HStack position="absolute" top={12} left={12} right={12} gap={12}>
        <Chip>{name}</Chip>
        <Chip icon={<ClockIcon size={14} color={themeColors.white} />}>{formatLastDay(end)}</Chip>
      </HStack>
      <Strip image={image ?? ''}>
        <Figure
          value={t('gs_campaign_list.participant', { count: groupSize ?? 0 })}
          label={t('gs_campaign_list.group_size_label')}
        />
        {groups ? <Figure value={`${groups}+`} label={t('gs_campaign_list.group_created_label')} /> : null}
      </Strip>
    </TouchArea>
  );
};
