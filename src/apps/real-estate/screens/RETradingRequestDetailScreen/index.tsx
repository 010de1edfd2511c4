import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFocusedRead, useSending, useWhile } from '@/core/hooks';
import { goBack, navigate } from '@/core/navigation';
import { store, useAppSelector } from '@/core/state';
import { saveTradingBuyInfo } from '@/core/state/slices/re';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showError, showFailure, showSuccessToast } from '@/core/toast';
import { formatDate, formatNumber, inDong } from '@/core/utils';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WConfirmModal,
  WFacts,
  WLink,
  WSubmitButton,
} from '@/libs/ui';
import { cancelRequest, readRequest } from '../../api/requests';
import { PropertyHead } from '../../components/PropertyHead';
import { requestInfoOf } from '../../logic/requestInfo';

const ID = 're_trading_request_detail_screen';

const mapStatusToString: Partial<Record<string, TextKey>> = {
  completed: 'trading_request_detail.buy_success',
  accepted: 'trading_request_detail.pending_payment',
  started: 'trading_request_detail.pending_sell',
  ended: 'trading_request_detail.sell_success',
  cancelled: 'trading_request_detail.cancelled',
};
const OPEN = ['started', 'accepted'];

/** The request as the list handed it over, until it is read anew: its money may arrive meanwhile. */
const useRequest = () => {
  const listed = useAppSelector(({ re }) => re.tradingRequestInfo);
  const { data, retry } = useFocusedRead(() => readRequest(listed?.id ?? ''));
  const request = data ? requestInfoOf(data) : listed;
  useWhile(OPEN.includes(request?.status ?? ''), retry);
  return request;
};

const useCancelling = (id: string, isSale: boolean, shares: number) => {
  const { t } = useTranslation();
  return useSending(async () => {
    const { answer, refusal } = await cancelRequest(id, isSale);
    if (refusal) return showFailure(refusal);
    if (!answer) return showError(t('trading_request_detail.cancel_unclear'));
    // The offer can be bought anew, with the shares that were kept for this.
    const offer = store.getState().re.tradingBuyInfo;
    if (offer?.my_buy_request?.id === id)
      store.dispatch(
        saveTradingBuyInfo({ my_buy_request: null, shares_left: (offer.shares_left ?? 0) + shares }),
      );
    showSuccessToast(
      t(
        isSale
          ? 'trading_request_detail.cancel_sell_request_success'
          : 'trading_request_detail.cancel_buy_request_success',
      ),
    );
    return goBack;
  });
};

interface ActionsProps {
  id: string;
  isSale: boolean;
  isCancelling: boolean;
  onCancel: () => void;
}

const Actions = ({ id, isSale, isCancelling, onCancel }: ActionsProps) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  if (isSale)
    return (
      <WSubmitButton
        label={t('trading_request_detail.cancel_sell_request')}
        accessibilityLabel="cancel-sell-request"
        testIDScreen={ID}
        disabled={isCancelling}
        onPress={onCancel}
      />
    );
  return (
    <>
      <WSubmitButton
        safeBottom={false}
        label={t('trading_request_detail.to_payment_info')}
        accessibilityLabel="to_payment_info"
        testIDScreen={ID}
        disabled={isCancelling}
        onPress={() => navigate('RETradingBuyPaymentInfoScreen', { id })}
      />
      <WLink
        label={t('trading_request_detail.cancel_buy_request')}
        accessibilityLabel="cancel_buy_request"
        alignSelf="center"
        paddingTop={4}
        paddingBottom={bottom + 16}
        disabled={isCancelling}
        onPress={onCancel}
      />
    </>
  );
};

/** One of the customer's own requests: how it stands, and what can be done with it. */
export const RETradingRequestDetailScreen = () => {
  const { t } = useTranslation();
  const request = useRequest();
  const [isAsking, setIsAsking] = useState(false);
  const { id = '', is_sell_request: isSale = false, price = 0, num_of_shares = 0, status } = request ?? {};
  const [cancel, isCancelling] = useCancelling(id, isSale, num_of_shares);
  const statusText = mapStatusToString[status ?? ''];
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t(isSale ? 'trading_request_detail.title_sell' : 'trading_request_detail.title_buy')}
        testIDScreen={ID}
      />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 16 }}>
        <PropertyHead property={request?.property} />
        <Text bold size={16} lineHeight={24}>
          {t('trading_request_detail.header_box')}
        </Text>
        <WFacts
          facts={[
            [t('trading_request_detail.label_price'), inDong(price)],
            [
              t(
                isSale
                  ? 'trading_request_detail.label_num_of_shares_sell'
                  : 'trading_request_detail.label_num_of_shares',
              ),
              formatNumber(num_of_shares),
            ],
            [t('trading_request_detail.label_total_amount'), inDong(price * num_of_shares)],
            isSale && [
              t('trading_request_detail.label_shares_left'),
              formatNumber(num_of_shares - (request?.shares_left ?? 0)),
            ],
            [t('trading_request_detail.label_code'), request?.package_id],
            [t('trading_request_detail.label_created_at'), formatDate(request?.created_at)],
            [t('trading_request_detail.label_status'), statusText ? t(statusText) : '--'],
          ]}
        />
      </ScrollView>
      {OPEN.includes(status ?? '') ? (
        <Actions id={id} isSale={isSale} isCancelling={isCancelling} onCancel={() => setIsAsking(true)} />
      ) : null}
      <WConfirmModal
        visible={isAsking}
        title="Mavelo"
        content={t('trading_request_detail.warning_cancel_trading_request')}
        leftLabel={t('trading_request_detail.close')}
        rightLabel={t('trading_request_detail.agree')}
        accessibilityLabel="agree"
        onDecline={() => setIsAsking(false)}
        onAgree={() => {
          setIsAsking(false);
          void cancel();
        }}
      />
    </Box>
  );
};
