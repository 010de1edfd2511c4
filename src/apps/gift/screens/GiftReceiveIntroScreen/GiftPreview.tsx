import { WarningCircleIcon } from 'phosphor-react-native/src/icons/WarningCircle';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatLastDay, inDong } from '@/core/utils';
import { Box, Caption, Image, Text, WInfoBox, WInfoBoxItem, MessageText } from '@/libs/ui';
import type { ReceivedGift } from '../../api/receiving';
import { useGiftPicture } from '../../logic/useGiftPicture';

interface GiftPreviewProps {
  data: ReceivedGift;
  isPhoneNotMatch?: boolean;
  isExpired?: boolean;
  error?: string;
}

const Column = ({ label, value, isWrong }: { label: string; value: string; isWrong?: boolean }) => (
  <Box flex={1} alignItems="center" gap={4}>
    <Caption>{label}</Caption>
    <Box flexDirection="row" alignItems="center" gap={4}>
      <Text bold>{value}</Text>
      {isWrong ? <WarningCircleIcon size={16} weight="fill" color={themeColors.destructive} /> : null}
    </Box>
  </Box>
);

/** A gift as its receiver first sees it. */
export const GiftPreview = ({ data: gift, isPhoneNotMatch, isExpired, error }: GiftPreviewProps) => {
  const { t, tx } = useTranslation();
  const picture = useGiftPicture(gift.themeInfo?.themeUrl);
  const rows: [label: string, text?: string | null][] = [
    [t('gift_receive_intro.table_2_label_1'), gift.senderName],
    [t('gift_receive_intro.table_2_label_2'), gift.senderPhone],
    [t('gift_receive_intro.table_2_label_3'), tx(`gift_receive_intro.${gift.type?.toLowerCase()}`)],
    [t('gift_receive_intro.table_2_label_4'), inDong(gift.amount)],
    [t('gift_receive_intro.table_2_label_5'), gift.status ? tx(`gift_status.${gift.status}`) : '--'],
  ];
  const until = formatLastDay(gift.expired_at) || '--';
  return (
    <Box gap={16}>
      <Image
        source={picture}
        width={140}
        height={210}
        borderRadius={16}
        alignSelf="center"
        resizeMode="cover"
      />
      {gift.message ? (
        <Text bold size={16} lineHeight={24} textAlign="center">
          {gift.message}
        </Text>
      ) : null}
      <Box flexDirection="row" padding={12} borderRadius={12} backgroundColor={themeColors.primary10}>
        <Column
          label={t('gift_receive_intro.table_1_label_1')}
          value={gift.receiverPhone || '--'}
          isWrong={isPhoneNotMatch}
        />
        <Column label={t('gift_receive_intro.table_1_label_2')} value={until} isWrong={isExpired} />
      </Box>
      {error ? <MessageText textAlign="center">{error}</MessageText> : null}
      <WInfoBox>
        {rows.map(([label, text]) => (
          <WInfoBoxItem
            key={label}
            leftComponent={{ top: { text: label } }}
            rightComponent={{ top: { text: text || undefined } }}
          />
        ))}
      </WInfoBox>
    </Box>
  );
};
