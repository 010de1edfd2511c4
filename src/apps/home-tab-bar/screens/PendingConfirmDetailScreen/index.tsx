import { SuccessCircleIcon } from '@/assets/icons/SuccessCircleIcon';
import { goBack, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, getPartnerName, getTimeReconciliation, inDong } from '@/core/utils';
import {
  CloseButton,
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WInfoBox,
  WInfoBoxItem,
  WListState,
  WPlaceholderDetail,
} from '@/libs/ui';
import { usePendingOrder } from './usePendingOrder';

type PendingOrder = NonNullable<ReturnType<typeof usePendingOrder>['order']>;

const ID = 'pending_confirm_detail_screen';

const Fact = ({ label, value, name }: { label: string; value: string; name: string }) => (
  <WInfoBoxItem
    leftComponent={{ top: { text: label } }}
    rightComponent={{ top: { text: value } }}
    accessibilityLabel={name}
    testIDScreen={ID}
  />
);

const TEXTS = {
  fund: {
    title: 'pending_confirm_detail.title_mutual_fund',
    subtitle: 'pending_confirm_detail.subtitle_mutual_fund',
  },
  savings: { title: 'common.title_saving', subtitle: 'pending_confirm_detail.subtitle_saving' },
} as const;

const Order = ({ type, order }: { type: string; order: PendingOrder }) => {
  const { t } = useTranslation();
  const { amount, code, created_at, partner_source } = order;
  const texts = type === 'mf' ? TEXTS.fund : TEXTS.savings;
  const total = inDong(amount);
  return (
    <Box alignItems="center" paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingVertical={24}>
      <SuccessCircleIcon />
      <Text bold size={16} lineHeight={24} marginTop={16} color={themeColors.positive100}>
        {t(texts.title)}
      </Text>
      <Text extraBold size={28} lineHeight={38} marginTop={4}>
        {total}
      </Text>
      <Text textAlign="center" color={themeColors.text60} marginTop={8} marginBottom={24}>
        {created_at ? t(texts.subtitle, { date: getTimeReconciliation(partner_source, created_at) }) : ''}
      </Text>
      <WInfoBox>
        <Fact name="total" label={t('common.total_saving')} value={total} />
        <Fact name="code" label={t('common.code')} value={code ?? ''} />
        <Fact name="created_at" label={t('common.created_at')} value={formatDate(created_at)} />
        <Fact
          name="source"
          label={t('pending_confirm_detail.source')}
          value={getPartnerName(partner_source)}
        />
      </WInfoBox>
    </Box>
  );
};

/** An order that is paid and waits for confirmation. */
export const PendingConfirmDetailScreen = () => {
  const { t } = useTranslation();
  const params = useRouteParams('PendingConfirmDetailScreen');
  const { order, state, retry } = usePendingOrder(params);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        left={null}
        right={<CloseButton onPress={goBack} tapId="close" testID={`${ID}.close.touch_area`} />}
        testIDScreen={ID}
      />
      {order ? (
        <ScrollView showsVerticalScrollIndicator={false}>
          <Order type={params.type} order={order} />
        </ScrollView>
      ) : (
        <WListState
          state={state}
          what={t('pending_confirm_detail.order')}
          placeholder={<WPlaceholderDetail isCentered />}
          onRetry={retry}
          margin={SCREEN_PADDING_HORIZONTAL}
          testIDScreen={ID}
        />
      )}
    </Box>
  );
};
