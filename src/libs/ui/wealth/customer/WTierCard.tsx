import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { getHeight } from '../../sizing';
import { getUserRankElements } from './rank';

export interface WTierCardProps {
  /** Without it the card is not pressable. */
  onPress?: () => void;
  variant?: 'small' | 'big';
  contentContainerStyle?: StyleProp<ViewStyle>;
}

const PADDING = 16;

/** The customer's loyalty tier. */
export const WTierCard = ({ onPress, variant = 'small', contentContainerStyle }: WTierCardProps) => {
  const { t } = useTranslation();
  const tier = useAppSelector((state) => state.userTier.tier);
  const { bg: Background, icon: Icon, label } = getUserRankElements(tier?.name);
  const isSmall = variant === 'small';
  const height = getHeight(isSmall ? 10 : 14);
  const medal = isSmall ? 48 : Math.min(64, height - 2 * PADDING);
  return (
    <TouchArea
      accessibilityLabel={`press-tier-${variant}-card`}
      testID={`press-tier-${variant}-card`}
      disabled={!onPress}
      flexGrow={1}
      onPress={onPress}
    >
      <Box
        height={height}
        flexDirection="row"
        padding={PADDING}
        borderRadius={16}
        overflow="hidden"
        justifyContent="space-between"
        alignItems={isSmall ? 'center' : 'stretch'}
        style={contentContainerStyle}
      >
        <Box style={StyleSheet.absoluteFill}>
          <Background />
        </Box>
        <Box justifyContent={isSmall ? 'center' : 'flex-end'}>
          <Text size={12} lineHeight={18} color={themeColors.white}>
            {t('side_menu.your_rank')}
          </Text>
          <Box flexDirection="row" alignItems="center">
            <Text bold size={isSmall ? 14 : 18} lineHeight={isSmall ? 22 : 26} color={themeColors.white}>
              {tier ? t(label) : '--'}
            </Text>
            {isSmall ? (
              <CaretRightIcon size={14} weight="bold" color={themeColors.white} style={styles.chevron} />
            ) : null}
          </Box>
        </Box>
        <Box>
          <Icon width={medal} height={medal} />
        </Box>
      </Box>
    </TouchArea>
  );
};

const styles = StyleSheet.create({ chevron: { marginLeft: 4 } });
