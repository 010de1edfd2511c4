import type { Icon } from 'phosphor-react-native';
import { CalendarCheckIcon } from 'phosphor-react-native/src/icons/CalendarCheck';
import { MoneyIcon } from 'phosphor-react-native/src/icons/Money';
import { SignOutIcon } from 'phosphor-react-native/src/icons/SignOut';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { dayjs, formatNumber } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { Caption } from '../info/Caption';
import { TouchArea } from '../../atoms/TouchArea';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import {
  SAVING_HISTORY_MAP,
  SAVING_TRANSACTION_DESCRIPTION_MAP,
  savingStatusOf,
} from '../../constants/savings';
import { Center } from '../../molecules/Center';

/** A movement of a term-savings account. */
export interface TSTransaction {
  pid?: string | null;
  /** "deposit", "pay_interest", "reinvest", "withdrawal" or "settlement". */
  description?: string | null;
  status?: string | null;
  /** The customer has sent the money of a purchase. */
  confirmed_payment?: boolean | null;
  /** "income" for money into the account. */
  type?: string | null;
  totalAmount?: number | null;
  /** "YYYY-MM-DD HH:mm:ssZ" */
  createdAt?: string | null;
  settlementRef?: { refCode?: string | null } | null;
}

export interface WHistoryItemProps {
  item?: TSTransaction | null;
  style?: StyleProp<ViewStyle>;
  index?: number;
  testIDScreen?: string;
}

const ICONS: Partial<Record<string, Icon>> = {
  deposit: MoneyIcon,
  pay_interest: MoneyIcon,
  reinvest: MoneyIcon,
  withdrawal: SignOutIcon,
  settlement: CalendarCheckIcon,
};

const Avatar = ({ description, testID }: { description: string; testID: string }) => {
  const MovementIcon = ICONS[description];
  return (
    <Center testID={testID} width={44} height={44} borderRadius={22} backgroundColor={themeColors.primary10}>
      {MovementIcon ? <MovementIcon size={20} color={themeColors.primary100} /> : null}
    </Center>
  );
};

const useMovementTexts = ({
  description,
  type,
  totalAmount,
  createdAt,
  settlementRef,
  ...transaction
}: TSTransaction) => {
  const { t } = useTranslation();
  const status = savingStatusOf(transaction);
  const title = SAVING_TRANSACTION_DESCRIPTION_MAP.text[description ?? ''];
  const sign = SAVING_TRANSACTION_DESCRIPTION_MAP.amountRefix[description ?? ''] ?? '';
  const outcome = SAVING_HISTORY_MAP[type === 'income' ? 'income' : 'outcome'][status ?? ''];
  const refCode = settlementRef?.refCode;
  return {
    title: title ? t(title) : '',
    amount: sign + formatNumber(totalAmount ?? 0, { showCurrency: true }),
    status: outcome ? t(outcome) : '',
    statusColour: SAVING_HISTORY_MAP.textColor[status ?? ''],
    code: refCode ? `${t('common.saving_code')}: ${refCode}` : '',
    date: createdAt ? dayjs(createdAt, 'YYYY-MM-DD HH:mm:ssZ').format('DD/MM/YYYY') : '',
  };
};

const Movement = ({
  item,
  style,
  index = 0,
  testIDScreen = '',
}: WHistoryItemProps & { item: TSTransaction }) => {
  const texts = useMovementTexts(item);
  const id = `${testIDScreen}.ts_history_item`;
  return (
    <Box
      testID={`${id}_wrapper_${index}.box`}
      marginHorizontal={SCREEN_PADDING_HORIZONTAL}
      borderRadius={12}
      backgroundColor={themeColors.surfacePrimary}
      style={style}
    >
      <TouchArea
        testID={`${id}.touch_area`}
        label="Giao dịch"
        flexDirection="row"
        alignItems="center"
        padding={16}
        onPress={() => navigate('TSTransactionDetailScreen', { id: item.pid ?? '' })}
      >
        <Avatar description={item.description ?? ''} testID={`${id}_avatar.box`} />
        <Box flex={1} marginHorizontal={12}>
          <Text bold testID={`${id}_description_label.text`}>
            {texts.title}
          </Text>
          {item.description === 'reinvest' ? <Caption>{texts.code}</Caption> : null}
          <Caption testID={`${id}_description_create_at.text`}>{texts.date}</Caption>
        </Box>
        <Box alignItems="flex-end">
          <Text bold testID={`${id}_amount.text`}>
            {texts.amount}
          </Text>
          <Text size={12} lineHeight={18} color={texts.statusColour} testID={`${id}_status.text`}>
            {texts.status}
          </Text>
        </Box>
      </TouchArea>
    </Box>
  );
};

/** A movement in a history; it opens its detail. */
export const WHistoryItem = memo(({ item, ...row }: WHistoryItemProps) =>
  item ? <Movement item={item} {...row} /> : null,
);
