import { CheckIcon } from 'phosphor-react-native/src/icons/Check';
import { XIcon } from 'phosphor-react-native/src/icons/X';
import type { Ref } from 'react';
import { ActivityIndicator } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useAppSelector, type User } from '@/core/state';
import { useTranslation, type TextKey } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import {
  BottomSheet,
  BottomSheetScrollView,
  Box,
  Button,
  Center,
  RichText,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  WButton,
  WListState,
  type BottomSheetRef,
  type BoxProps,
  WFooter,
} from '@/libs/ui';
import { HOLDINGS, holdingsOf, isHeld, isSettled } from '../logic/holdings';

interface DeleteAccountBottomSheetProps {
  hideModal: () => void;
  onConfirmDeleteAccount: () => void;
  /** The balances are on their way. */
  isReading: boolean;
  /** Reads the balances again. */
  onRetry: () => void;
  ref?: Ref<BottomSheetRef | null>;
}

interface BalanceItemProps extends BoxProps {
  i18nKey: TextKey;
  value?: number;
}

/** One kind of holding, and whether it stands in the way. */
const BalanceItem = ({ i18nKey, value, ...row }: BalanceItemProps) => {
  const { t } = useTranslation();
  const isInTheWay = isHeld(value);
  const BadgeIcon = isInTheWay ? XIcon : CheckIcon;
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" {...row}>
      <RichText flexShrink={1} text={t(i18nKey, { value: inDong(value) })} />
      {value === undefined ? null : (
        <Center
          width={20}
          height={20}
          borderRadius={10}
          backgroundColor={isInTheWay ? themeColors.destructive : themeColors.positive100}
        >
          <BadgeIcon size={12} weight="bold" color={colorSet.white} />
        </Center>
      )}
    </Box>
  );
};

/** The personal data that goes with the account. */
const identityOf = (user: User | null): [TextKey, string][] => {
  const { phone, email, kyc, bank_info: bank } = user ?? {};
  const lines: [TextKey, string][] = [['delete_account_modal.phone_number', phone ?? '']];
  if (email) lines.push(['delete_account_modal.email', email]);
  if (kyc?.status === 'approved')
    lines.push(['delete_account_modal.identity_card', kyc.document_number ?? '']);
  if (bank?.verified) {
    lines.push(['delete_account_modal.bank_account', `${bank.account_number} - ${bank.bank_name}`]);
  }
  return lines;
};

const Farewell = () => {
  const { t } = useTranslation();
  const user = useAppSelector((state) => state.user);
  return (
    <>
      <RichText text="delete_account_modal.after_delete_account_description" />
      <Box padding={16} borderRadius={12} gap={8} backgroundColor={colorSet.warning10}>
        {identityOf(user).map(([key, value], position) => (
          <RichText key={key} text={t(key, { value, index: position + 1 })} />
        ))}
      </Box>
    </>
  );
};

/** Ends the account of whoever holds nothing; shows everybody else what they still hold. */
export const DeleteAccountBottomSheet = (props: DeleteAccountBottomSheetProps) => {
  const { hideModal, onConfirmDeleteAccount, isReading, onRetry, ref } = props;
  const { t } = useTranslation();
  const holdings = useAppSelector(holdingsOf, shallowEqual);
  const settled = isSettled(holdings);

  const body = () => {
    if (isReading) return <ActivityIndicator size="large" color={themeColors.primary100} />;
    if (settled === undefined) {
      return <WListState state="failed" onRetry={onRetry} testIDScreen="delete_account_modal" />;
    }
    if (settled) return <Farewell />;
    return (
      <>
        <RichText text="delete_account_modal.delete_re_condition" />
        {HOLDINGS.map((line) => (
          <BalanceItem key={line} i18nKey={`delete_account_modal.${line}`} value={holdings[line]} />
        ))}
        <Text color={themeColors.text60}>{t('delete_account_modal.please_settle_your_accounts')}</Text>
      </>
    );
  };

  return (
    <BottomSheet ref={ref} snapPoints={[settled ? '60%' : '50%']}>
      <BottomSheetScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 12 }}>
        <Text bold size={18} lineHeight={26}>
          {t('delete_account_modal.delete_account')}
        </Text>
        {body()}
      </BottomSheetScrollView>
      <WFooter flexDirection="row" gap={12}>
        {settled ? (
          <>
            <WButton
              flex={1}
              minHeight={46}
              variation="primary-danger"
              label={t('delete_account_modal.confirm')}
              accessibilityLabel="confirm_delete_account"
              onPress={onConfirmDeleteAccount}
            />
            <WButton
              flex={1}
              minHeight={46}
              variation="secondary"
              label={t('delete_account_modal.cancel')}
              accessibilityLabel="cancel_delete_account"
              onPress={hideModal}
            />
          </>
        ) : (
          <Button
            flex={1}
            label={t('delete_account_modal.understand')}
            accessibilityLabel="understand"
            onPress={hideModal}
          />
        )}
      </WFooter>
    </BottomSheet>
  );
};
