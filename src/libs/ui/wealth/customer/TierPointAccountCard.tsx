import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { StarIcon } from 'phosphor-react-native/src/icons/Star';
import { StyleSheet } from 'react-native';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { Unseen } from '../../atoms/Unseen';
import { HStack } from '../../molecules/HStack';
import { getUserRankElements } from './rank';

/** The customer's rank and points, and the way to what they give. */
export const TierPointAccountCard = (box: BoxProps) => {
  const { t, tx } = useTranslation();
  const { customerTieringEnableFlag, tier, pointAccount } = useAppSelector(({ userTier }) => userTier);
  if (!customerTieringEnableFlag) return null;
  const { bg: Background, icon: Icon } = getUserRankElements(tier?.name);
  const points = pointAccount?.balance;
  return (
    <Box {...box}>
      <TouchArea
        accessibilityLabel="tier_point_account"
        flexDirection="row"
        alignItems="center"
        gap={12}
        padding={16}
        borderRadius={16}
        overflow="hidden"
        testID="tier_point_account"
        onPress={() => navigate('TierHomeScreen')}
      >
        <Box style={StyleSheet.absoluteFill}>
          <Background />
        </Box>
        <Box>
          <Icon width={46} height={46} />
        </Box>
        <Box flex={1}>
          <Text semiBold size={12} lineHeight={18} color={themeColors.white}>
            {tier ? tx(`tier_name.${tier.name ?? 'regular'}`) : '--'}
          </Text>
          <HStack justifyContent="flex-start" alignItems="center" gap={6}>
            <Text bold size={18} lineHeight={26} color={themeColors.white}>
              {points === undefined || points === null ? '--' : formatNumber(points)}
            </Text>
            <Unseen>{t('common.points')}</Unseen>
            <StarIcon size={16} weight="fill" color={themeColors.white} />
          </HStack>
        </Box>
        <Box>
          <CaretRightIcon size={18} color={themeColors.white} />
        </Box>
      </TouchArea>
    </Box>
  );
};
