import { BuildingsIcon } from 'phosphor-react-native/src/icons/Buildings';
import { popTo, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, inDong, readStateOf } from '@/core/utils';
import { CloseButton, NavigationBar, WFacts, WListState, WPlaceholderFacts, WResultScreen } from '@/libs/ui';
import { useSellRequest } from '../../api/resale';

const ID = 're_trading_sell_success_screen';
const close = () => popTo('RETradingInvestmentToSellScreen');

/** The shares are on sale. */
export const RETradingSellSuccessScreen = () => {
  const { t } = useTranslation();
  const { id } = useRouteParams('RETradingSellSuccessScreen');
  const { data, loading, refetch } = useSellRequest(id);
  const request = data?.sell_request;
  const { price, num_of_shares, created_at, investment_package } = request ?? {};
  return (
    <WResultScreen
      status="success"
      logo={<BuildingsIcon size={48} color={themeColors.primary100} />}
      title={t('trading_sell_success.title')}
      amount={request ? inDong((price ?? 0) * (num_of_shares ?? 0)) : undefined}
      description="trading_sell_success.subtitle"
      header={
        <NavigationBar left={null} right={<CloseButton size={24} onPress={close} />} testIDScreen={ID} />
      }
      onClose={close}
      testIDScreen={ID}
    >
      {request ? (
        <WFacts
          facts={[
            [t('trading_sell_success.row_1'), investment_package?.offer?.property?.name],
            [t('trading_sell_success.row_2'), investment_package?.package_id],
            [t('trading_sell_success.row_3'), formatDate(created_at)],
          ]}
        />
      ) : (
        <WListState
          state={readStateOf(request, loading)}
          what={t('trading_sell_success.request')}
          onRetry={() => void refetch()}
          placeholder={<WPlaceholderFacts count={3} />}
          testIDScreen={ID}
        />
      )}
    </WResultScreen>
  );
};
