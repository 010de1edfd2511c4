/*
 * Holds the building blocks that the transaction layouts share, so that they look alike and use
 * the same test ids. Header sums up the transaction with icon, amount and status badge, and Fact
 * draws one labelled row, which ProductFact fills with the product. The texts and colours of the
 * badge come from SAVING_HISTORY_MAP, looked up by status.
 */
import type { Icon } from 'phosphor-react-native';
import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { useInterestRateString } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import {
  Box,
  Center,
  HStack,
  SAVING_HISTORY_MAP,
  savingStatusOf,
  Text,
  TouchArea,
  WInfoBoxItem,
  type BoxProps,
} from '@/libs/ui';
import type { TransactionDetail } from '../../api/transactions';

export const ID = 'ts_transaction_detail_screen';

export interface LayoutProps {
  data: TransactionDetail;
}

/**
 * Takes the Box props as well, so a caller can place or restyle the badge. They are spread last
 * and therefore win over the defaults, such as the padding.
 */
interface StatusBadgeProps extends BoxProps {
  status?: string | null;
  type?: string | null;
}

/** The same status reads differently for money that comes and money that goes. */
export const TSTransactionStatusBadge = ({ status, type, ...frame }: StatusBadgeProps) => {
  const { t } = useTranslation();
  const { textColor, badgeColor } = SAVING_HISTORY_MAP;
  // Only income has its own set of texts; any other type, even a missing one, is read as outcome.
  const text = SAVING_HISTORY_MAP[type === 'income' ? 'income' : 'outcome'][status ?? ''];
  // A status without a text draws no badge at all, rather than an empty pill.
  if (!text) return null;
  return (
    <Box
      paddingHorizontal={10}
      paddingVertical={4}
      borderRadius={24}
      backgroundColor={badgeColor[status ?? '']}
      {...frame}
    >
      <Text semiBold size={12} lineHeight={16} color={textColor[status ?? '']}>
        {t(text)}
      </Text>
    </Box>
  );
};

/** What has happened, with how much money, and how it went. */
export const Header = ({ data, icon: TypeIcon, label }: LayoutProps & { icon: Icon; label: string }) => (
  <HStack marginVertical={16}>
    <Center width={52} height={52} borderRadius={26} backgroundColor={themeColors.primary10}>
      <TypeIcon size={24} color={themeColors.primary100} />
    </Center>
    <Box flex={1} marginHorizontal={12}>
      <Text color={themeColors.text80}>{label}</Text>
      <Text bold size={18} lineHeight={26} testID={`${ID}.amount.text`}>
        {`${data.type === 'outcome' ? '+' : '-'}${inDong(data.totalAmount)}`}
      </Text>
    </Box>
    <TSTransactionStatusBadge status={savingStatusOf(data)} type={data.type} />
  </HStack>
);

interface FactProps {
  label: string;
  value?: string | null;
  canCopy?: boolean;
  /** Makes the row a way to what it names. */
  onPress?: () => void;
}

/**
 * With onPress the value is drawn as custom content, in the accent colour and with a caret, and
 * the whole row becomes the touch area. Without it the value is plain text, and null or an empty
 * string is turned into undefined.
 */
export const Fact = ({ label, value, canCopy, onPress }: FactProps) => {
  const row = (
    <WInfoBoxItem
      leftComponent={{ top: { text: label } }}
      rightComponent={
        onPress
          ? {
              children: (
                <Box flexDirection="row" alignItems="center" gap={4}>
                  <Text bold color={themeColors.primary100}>
                    {value}
                  </Text>
                  <CaretRightIcon size={14} color={themeColors.primary100} />
                </Box>
              ),
            }
          : { top: { text: value || undefined } }
      }
      canCopy={canCopy}
      testIDScreen={ID}
    />
  );
  // Only a row that leads somewhere is wrapped, so the others do not react to touch.
  return onPress ? (
    <TouchArea label={label} onPress={onPress}>
      {row}
    </TouchArea>
  ) : (
    row
  );
};

/** The product with what it pays. */
export const ProductFact = ({ data }: LayoutProps) => {
  const { t, tx } = useTranslation();
  // Each step may be missing, the account as well as its product; the empty object keeps the
  // destructuring from throwing.
  const { name, matureInterestRate } = data.account?.product ?? {};
  // A missing rate is formatted as 0, so the hook gets a number and the brackets after the name
  // are not left empty.
  const rate = useInterestRateString(matureInterestRate?.interestRate ?? 0);
  return <Fact label={t('common.product')} value={`${tx(name ?? '')} (${rate})`} />;
};
