import { ChartLineUpIcon } from 'phosphor-react-native/src/icons/ChartLineUp';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { useCheckRodizoAccessible, useDisclosure, useSending } from '@/core/hooks';
import { usePartnerAccount, useRequestOpenRodizoMarginAccount } from '@/core/securities';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  SCREEN_PADDING_HORIZONTAL,
  STSupportContacts,
  STText,
  TouchArea,
  TSPopupMessage,
} from '@/libs/ui';

interface Entry {
  rodizo_margin_entry_point?: { enabled?: boolean };
}

/** Offers the sub-account that trades with a loan, to who doesn't have it. */
export const STOpenRodizoMarginBanner = () => {
  const { t } = useTranslation();
  const { data } = useSubscriberDocument<Entry>(DocumentPath.configs_stock_rodizo);
  const isAccessible = useCheckRodizoAccessible();
  const { hasRodizoAccount, needsLogin } = usePartnerAccount();
  const hasApplied = useAppSelector(({ stock }) => !!stock.rodizoAccount?.status);
  const isForCustomer = useAppSelector(({ stock }) => stock.isEnabledRodizoMargin);
  const hasMargin = useAppSelector(({ stock }) =>
    stock.rodizoSubAccounts?.some(({ sub_account_type }) => sub_account_type === 'MG'),
  );
  const { requestOpenRodizoMarginAccount } = useRequestOpenRodizoMarginAccount();
  const { isVisible, onShow, onHide } = useDisclosure();
  const [open] = useSending(async () => {
    const { success } = await requestOpenRodizoMarginAccount();
    if (!success) onShow();
  });
  const isOffered = data.rodizo_margin_entry_point?.enabled && isForCustomer && isAccessible;
  if (!isOffered || !hasApplied || needsLogin || hasMargin) return null;
  return (
    <>
      <TouchArea
        accessibilityLabel="open-margin-rodizo-banner"
        spokenLabel={t('stock.open_rodizo_margin_banner.title')}
        flexDirection="row"
        alignItems="center"
        gap={16}
        marginHorizontal={SCREEN_PADDING_HORIZONTAL}
        marginVertical={8}
        padding={20}
        borderRadius={16}
        backgroundColor={themeColors.primary100}
        onPress={open}
      >
        <Box flex={1} gap={4}>
          <STText bold size={16} lineHeight={24} color={themeColors.iconInButton}>
            {t('stock.open_rodizo_margin_banner.title')}
          </STText>
          <STText color={themeColors.iconInButton}>{t('stock.open_rodizo_margin_banner.description')}</STText>
        </Box>
        <ChartLineUpIcon size={40} weight="fill" color={themeColors.iconInButton} />
      </TouchArea>
      <TSPopupMessage
        visible={isVisible}
        title={t('stock.open_rodizo_margin_banner.invalid_rodizo_kyc_title')}
        description={
          <>
            <STText color={themeColors.text80}>
              {t(
                hasRodizoAccount
                  ? 'stock.open_rodizo_margin_banner.invalid_rodizo_kyc_description'
                  : 'stock.open_rodizo_margin_banner.account_first',
              )}
            </STText>
            <STSupportContacts />
          </>
        }
        buttonLabel={t('stock.open_rodizo_margin_banner.invalid_rodizo_kyc_cta')}
        buttonId="invalid_rodizo_kyc_cta"
        hasCloseButton
        onPressButton={onHide}
        onClose={onHide}
      />
    </>
  );
};
