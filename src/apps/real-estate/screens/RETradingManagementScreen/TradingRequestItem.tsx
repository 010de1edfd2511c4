import { navigate } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { saveTradingRequestInfo } from '@/core/state/slices/re';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, inDong } from '@/core/utils';
import { Box, Caption, HStack, Text, underWhite } from '@/libs/ui';
import type { TradingRequest } from '../../api/requests';
import { Line, PressableCard } from '../../components/Card';
import { Columns } from '../../components/Columns';
import { PropertyHead } from '../../components/PropertyHead';
import { requestInfoOf } from '../../logic/requestInfo';

const Kind = ({ isSale }: { isSale: boolean }) => {
  const { t } = useTranslation();
  return (
    <Box
      paddingHorizontal={8}
      paddingVertical={2}
      borderRadius={10}
      backgroundColor={isSale ? themeColors.destructive : underWhite(themeColors.positive100)}
    >
      <Text bold size={12} lineHeight={16} color="#FFFFFF">
        {t(isSale ? 'trading_management.sell' : 'trading_management.buy')}
      </Text>
    </Box>
  );
};

export const TradingRequestItem = ({
  item,
  testIDScreen,
}: {
  item: TradingRequest;
  testIDScreen: string;
}) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const request = requestInfoOf(item);
  const { id, property, price, num_of_shares } = request;
  const open = () => {
    dispatch(saveTradingRequestInfo(request));
    navigate('RETradingRequestDetailScreen');
  };
  return (
    <PressableCard
      testID={`${testIDScreen}.trading_request_${id}.touch_area`}
      accessibilityLabel={`trading_request_${id}`}
      onPress={open}
    >
      <PropertyHead property={property} tag={<Kind isSale={request.is_sell_request} />}>
        <HStack>
          <Caption>
            {t('trading_management.created_at', { created_at: formatDate(request.created_at) })}
          </Caption>
          <Caption>{t('trading_management.code', { code: request.package_id })}</Caption>
        </HStack>
      </PropertyHead>
      <Line />
      <Columns
        columns={[
          { label: t('trading_management.label_price'), value: inDong(price) },
          {
            label: t('trading_management.label_num_of_shares'),
            value: t('trading_management.num_of_shares', { num_of_shares }),
          },
          {
            label: t('trading_management.label_amount'),
            value: inDong(price * num_of_shares),
            color: themeColors.primary100,
          },
        ]}
      />
    </PressableCard>
  );
};
