import type { Ref } from 'react';
import { View, type HostInstance } from 'react-native';
import Svg from 'react-native-svg';
import { Gift } from '@/assets/drawings/Gift';
import { MaveloRoundLogo } from '@/assets/icons/MaveloRoundLogo';
import { withShareUnit } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { colorSet } from '@/core/theme';
import { Box, STText } from '@/libs/ui';
import { StockCircle } from '../../components/StockCircle';
import type { ChosenStock } from '../../logic/claim';

interface ShareCardProps {
  ref: Ref<HostInstance>;
  stock: ChosenStock;
  quantity: number;
  accountName: string;
}

/** The picture that the customer shares. It is drawn under the screen, so nobody sees it there. */
export const ShareCard = ({ ref, stock, quantity, accountName }: ShareCardProps) => {
  const { t } = useTranslation();
  return (
    <View
      ref={ref}
      collapsable={false}
      style={{
        position: 'absolute',
        left: 0,
        right: 0,
        top: 0,
        bottom: 0,
        backgroundColor: colorSet.opulentBlue100,
      }}
    >
      <Box flex={1} alignItems="center" justifyContent="center" gap={16} padding={32}>
        <MaveloRoundLogo width={56} height={56} />
        <STText bold size={24} lineHeight={32} textAlign="center" color={colorSet.white}>
          {t('stock.stock_gift.celebration_content_snapshot', { accountName })}
        </STText>
        <STText textAlign="center" color={colorSet.white}>
          {t('stock.stock_gift.download_app_to_get_free_stock')}
        </STText>
      </Box>
      <Box
        flex={1.2}
        alignItems="center"
        gap={16}
        marginHorizontal={48}
        paddingTop={48}
        borderTopLeftRadius={40}
        borderTopRightRadius={40}
        backgroundColor={colorSet.white}
      >
        <StockCircle logo={stock.logo} />
        <STText bold size={32} lineHeight={40} color={colorSet.mono100}>
          {withShareUnit(quantity)}
        </STText>
        <STText bold color={colorSet.mono100}>
          {stock.short_name}
        </STText>
        <Svg width={96} height={96} viewBox="0 0 64 64">
          <Gift paper="red" />
        </Svg>
      </Box>
    </View>
  );
};
