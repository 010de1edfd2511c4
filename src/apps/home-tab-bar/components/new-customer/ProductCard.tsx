import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { fromCDN } from '@/core/utils';
import { Box, HStack, Image, SCREEN_PADDING_HORIZONTAL, Text, TouchArea, WTag } from '@/libs/ui';
import type { ProductCardItem } from '../../logic/productCards';
import { useProductPress } from '../../logic/useProductPress';

interface ProviderLogo {
  /** On the static-file server. */
  url?: string;
  width?: number;
  height?: number;
}

const Provider = ({ type }: { type: string }) => {
  const { t } = useTranslation();
  const { data } = useSubscriberDocument<{ provided_icons: Partial<Record<string, ProviderLogo>> }>(
    DocumentPath.configs_saving_not_invested_content,
  );
  const { url, width = 50, height = 22 } = data.provided_icons?.[type] ?? {};
  return (
    <HStack
      alignSelf="flex-start"
      gap={6}
      marginTop={10}
      paddingHorizontal={10}
      paddingVertical={4}
      borderRadius={100}
      backgroundColor={themeColors.primary5}
    >
      <Text size={12} lineHeight={18} color={themeColors.text60}>
        {t('non_invest_product_new.provided_by')}
      </Text>
      <Image
        source={url ? { uri: fromCDN(url) } : undefined}
        width={width}
        height={height}
        resizeMode="contain"
        useFastImage
      />
    </HStack>
  );
};

/** Presents a product to a customer who has none yet. */
export const ProductCard = ({ item }: { item: ProductCardItem }) => {
  const { tx } = useTranslation();
  const logEvent = useLogEvent();
  const { handleProductPress } = useProductPress();
  const open = () => {
    logEvent('view_product_intro', { product_type: item.type });
    handleProductPress(item);
  };
  return (
    <TouchArea
      onPress={open}
      marginHorizontal={SCREEN_PADDING_HORIZONTAL}
      padding={16}
      borderRadius={16}
      borderWidth={1}
      borderColor={themeColors.primary10}
      backgroundColor={themeColors.cardBackground}
      testID={`preview${item.type}`}
    >
      <HStack gap={12} alignItems="flex-start">
        <Image source={{ uri: item.image }} width={36} height={36} borderRadius={12} useFastImage />
        <Box flex={1}>
          <HStack justifyContent="flex-start" gap={8}>
            <Text bold size={16} lineHeight={24} flexShrink={1}>
              {tx(item.title)}
            </Text>
            {item.tag ? (
              <WTag label={tx(item.tag)} uppercase={false} linearColors={[themeColors.destructive]} />
            ) : null}
          </HStack>
          <Text color={themeColors.text60}>{tx(`non_invest_product_new.description_${item.type}`)}</Text>
          <Provider type={item.type} />
        </Box>
      </HStack>
    </TouchArea>
  );
};
