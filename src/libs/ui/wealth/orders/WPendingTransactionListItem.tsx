import { ArrowCircleRightIcon } from 'phosphor-react-native/src/icons/ArrowCircleRight';
import type { StyleProp, ViewStyle } from 'react-native';
import { useInterestRateString } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';

/** A savings purchase that is not paid yet; the row reads the first three fields. */
export interface PendingTransaction {
  /** A text's key, or a product's name. */
  name: string;
  /** 0.065 is 6.5% a year. */
  rate?: number | null;
  amount: number;
  id?: string;
  accountPid?: string;
  duration?: number;
  productPid?: string;
  rewardAmount?: number;
}

export interface WPendingTransactionListItemProps<Data extends PendingTransaction> {
  data: Data;
  onPress?: (data: Data) => void;
  /** What a press does; "Hoàn tất ngay" unless given. */
  action?: string;
  /** Names the row in the tap's event. */
  label?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
  index?: number;
  testIDScreen?: string;
}

export const WPendingTransactionListItem = <Data extends PendingTransaction>(
  props: WPendingTransactionListItemProps<Data>,
) => {
  const { data, onPress, action, label, wrapperStyle, index = 0, testIDScreen = '' } = props;
  const { t, tx } = useTranslation();
  const rate = useInterestRateString(data.rate);
  const id = `${testIDScreen}.pending_transaction_list_item_`;
  return (
    <TouchArea
      testID={`${id}${index}.touch_area`}
      label={label}
      flexDirection="row"
      justifyContent="space-between"
      padding={16}
      borderRadius={12}
      backgroundColor={themeColors.surfacePrimary}
      style={wrapperStyle}
      onPress={() => onPress?.(data)}
    >
      <Box flex={1} marginRight={12}>
        <Text bold testID={`${id}product_name.text`}>
          {tx(data.name)}
        </Text>
        <Text color={themeColors.text60} testID={`${id}product_interest_rate.text`}>
          {rate}
        </Text>
      </Box>
      <Box alignItems="flex-end">
        <Text bold testID={`${id}product_amount.text`}>
          {formatNumber(data.amount, { showCurrency: true, showSign: 'only-positive' })}
        </Text>
        <Box flexDirection="row" alignItems="center">
          <Text color={themeColors.primary100} marginRight={4} testID={`${id}complete_now_content.text`}>
            {action ?? t('ts_transaction_detail.complete_now')}
          </Text>
          <ArrowCircleRightIcon size={16} color={themeColors.primary100} />
        </Box>
      </Box>
    </TouchArea>
  );
};
