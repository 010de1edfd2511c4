import { SuccessCircleIcon } from '@/assets/icons/SuccessCircleIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { useAnnounced } from '../../atoms/useAnnounced';
import { Center } from '../../molecules/Center';
import { RichText } from '../../molecules/RichText';
import { ResultFrame } from './WResultScreen';

export interface WTransactionSuccessTemplateProps {
  headline?: string;
  /** As it is shown. */
  amountText?: string;
  /** A text's key, or a text; may mark bold stretches. */
  descriptionI18nKey?: string;
  isShowNote?: boolean;
  productName?: string;
  transactionId?: string;
  createdAt?: string | number;
  source?: string;
  /** "withdraw" calls the source a place of payment. */
  type?: string;
  handleClose?: () => void;
  /** "Hoàn tất" unless given. */
  closeLabel?: string;
  accessibilityLabel?: string;
  testIDScreen?: string;
}

const Row = ({ label, value, id }: { label: string; value?: string; id: string }) => (
  <Box testID={`${id}.box`} flexDirection="row" justifyContent="space-between" paddingVertical={10}>
    <Text color={themeColors.text70} marginRight={12} testID={`${id}_left.text`}>
      {label}
    </Text>
    <Text bold textAlign="right" flex={1} testID={`${id}_right.text`}>
      {value}
    </Text>
  </Box>
);

const TransactionInformation = (props: WTransactionSuccessTemplateProps) => {
  const { productName, transactionId = '', createdAt = '', source, type = 'withdraw', testIDScreen } = props;
  const { t } = useTranslation();
  const id = `${testIDScreen}.transaction_information`;
  const sourceLabel = type === 'withdraw' ? t('common.withdraw_source') : t('common.source');
  return (
    <Box
      testID={`${id}.box`}
      paddingHorizontal={16}
      paddingVertical={6}
      borderRadius={12}
      backgroundColor={themeColors.surfacePrimary}
    >
      <Row id={`${id}_product_name`} label={t('common.product')} value={productName} />
      <Row id={`${id}_transaction_id`} label={t('common.transaction_id')} value={transactionId} />
      <Row id={`${id}_create_at`} label={t('common.created_at')} value={formatDate(createdAt)} />
      {source ? <Row id={`${id}_source`} label={sourceLabel} value={source} /> : null}
    </Box>
  );
};

const Outcome = (props: WTransactionSuccessTemplateProps) => {
  const { headline, amountText, descriptionI18nKey, isShowNote, testIDScreen } = props;
  const { t } = useTranslation();
  return (
    <>
      <Center
        testID={`${testIDScreen}.success_icon.box`}
        width={80}
        height={80}
        borderRadius={40}
        backgroundColor={themeColors.positive100}
      >
        <SuccessCircleIcon width={64} height={64} color={themeColors.white} />
      </Center>
      <Text
        bold
        size={18}
        lineHeight={26}
        marginTop={20}
        textAlign="center"
        color={themeColors.positive100}
        testID={`${testIDScreen}.headline.text`}
      >
        {headline}
      </Text>
      {amountText === undefined ? null : (
        <Text
          bold
          size={32}
          lineHeight={42}
          marginTop={8}
          textAlign="center"
          numberOfLines={1}
          adjustsFontSizeToFit
          testID={`${testIDScreen}.amount.text`}
        >
          {amountText}
        </Text>
      )}
      {descriptionI18nKey ? (
        <RichText
          text={descriptionI18nKey}
          marginTop={12}
          textAlign="center"
          color={themeColors.text80}
          testID={`${testIDScreen}.description.text`}
        />
      ) : null}
      {isShowNote ? (
        <Text fontStyle="italic" marginTop={12} textAlign="center" color={themeColors.text60}>
          {t('fs_withdraw_success.note')}
        </Text>
      ) : null}
    </>
  );
};

/** The result of a money movement. */
export const WTransactionSuccessTemplate = (props: WTransactionSuccessTemplateProps) => {
  const { handleClose, closeLabel, accessibilityLabel, testIDScreen = '' } = props;
  useAnnounced([props.headline, props.amountText].filter(Boolean).join('. '));
  const { t } = useTranslation();
  return (
    <ResultFrame
      accessibilityLabel={accessibilityLabel}
      testIDScreen={testIDScreen}
      button={{
        label: closeLabel ?? t('common.complete'),
        accessibilityLabel: 'complete',
        onPress: handleClose,
      }}
      onClose={() => handleClose?.()}
    >
      <Center>
        <Outcome {...props} testIDScreen={testIDScreen} />
      </Center>
      <TransactionInformation {...props} testIDScreen={testIDScreen} />
    </ResultFrame>
  );
};
