import { memo } from 'react';
import { useOpenInsuranceRules } from '@/core/insurance';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { Card } from '../../molecules/Card';
import { HStack } from '../../molecules/HStack';
import { WButton } from '../controls/WButton';
import { WLink } from '../controls/WLink';
import { VehicleIcon } from './VehicleIcon';

export interface ProductCardProps {
  name: string;
  /** What speaks for the plan, line by line. */
  descriptions: readonly string[];
  insurerName: string;
  /** The least that a year costs, in dong. */
  premium?: number;
  iconUrl?: string;
  onPress: () => void;
}

/** A plan as one insurer offers it. */
export const ProductCard = memo((props: ProductCardProps) => {
  const { name, descriptions, insurerName, premium, iconUrl, onPress } = props;
  const { t } = useTranslation();
  const openRules = useOpenInsuranceRules('ProductListingScreen');
  return (
    <Card ownButton={name} testID="product_card" onPress={onPress}>
      <Box flexDirection="row" alignItems="center" gap={12}>
        <VehicleIcon url={iconUrl} />
        <Box flex={1}>
          <Text bold size={16} lineHeight={24}>
            {name}
          </Text>
          <Text size={12} lineHeight={18} color={themeColors.text60}>
            {t('insurance.products_screen.product_card.provided', { name: insurerName })}
          </Text>
        </Box>
      </Box>
      <Box marginTop={12} gap={4}>
        {descriptions.map((line) => (
          <Box key={line} flexDirection="row" gap={8}>
            <Text color={themeColors.text60}>•</Text>
            <Text flex={1} color={themeColors.text70}>
              {line}
            </Text>
          </Box>
        ))}
      </Box>
      <Box marginTop={8} alignSelf="flex-start">
        <WLink
          label={t('insurance.products_screen.product_card.rule_detail')}
          testID="goto-rule-detail"
          onPress={openRules}
        />
      </Box>
      <Box height={1} marginVertical={12} backgroundColor={themeColors.breakLine} />
      <HStack gap={12}>
        <Text flex={1} color={themeColors.text60}>
          {`${t('insurance.products_screen.product_card.from')}: `}
          <Text bold size={18} lineHeight={26}>
            {t('insurance.products_screen.product_card.premium', { amount: inDong(premium) })}
          </Text>
        </Text>
        <WButton
          label={t('insurance.products_screen.product_card.buy')}
          testID="buy-insurance"
          onPress={onPress}
        />
      </HStack>
    </Card>
  );
});
