import { useState } from 'react';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { useCheckRodizoAccessible, useDisclosure, useOpening } from '@/core/hooks';
import { usePartnerAccount, useRequestOpenRodizoMarginAccount } from '@/core/securities';
import { useAppSelector } from '@/core/state';
import { isAccountThere, partnerAccountOf } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import {
  Box,
  Image,
  SCREEN_PADDING_HORIZONTAL,
  STSupportContacts,
  STText,
  TouchArea,
  TSPopupMessage,
} from '@/libs/ui';

interface Entry {
  rodizo_margin_entry_point?: { enabled?: boolean; banner_url?: string };
}

/** Offers the sub-account that trades with a loan, to whoever doesn't have it. */
export const STOpenRodizoMarginBanner = () => {
  const { t } = useTranslation();
  const { data } = useSubscriberDocument<Entry>(DocumentPath.configs_stock_rodizo);
  const isAccessible = useCheckRodizoAccessible();
  const { hasRodizoAccount, needsLogin } = usePartnerAccount();
  const hasApplied = useAppSelector(({ stock }) => isAccountThere(partnerAccountOf(stock)));
  const isForCustomer = useAppSelector(({ stock }) => stock.isEnabledRodizoMargin);
  const hasMargin = useAppSelector(({ stock }) =>
    stock.rodizoSubAccounts?.some(({ sub_account_type }) => sub_account_type === 'MG'),
  );
  const { requestOpenRodizoMarginAccount } = useRequestOpenRodizoMarginAccount();
  const { isVisible, onShow, onHide } = useDisclosure();
  const [open] = useOpening(async () => (await requestOpenRodizoMarginAccount()) ?? onShow);
  // Another offer may stand at the same address tomorrow.
  const [openedAt] = useState(Date.now);
  const picture = `${fromCDN(data.rodizo_margin_entry_point?.banner_url)}?v=${openedAt}`;
  const isOffered = data.rodizo_margin_entry_point?.enabled && isForCustomer && isAccessible;
  if (!isOffered || !hasApplied || needsLogin || hasMargin) return null;
  return (
    <>
      <TouchArea
        accessibilityLabel="open-margin-rodizo-banner"
        spokenLabel={t('stock.open_rodizo_margin_banner.title')}
        // The picture's shape, so that a narrow screen shows all of it.
        aspectRatio={342 / 142}
        maxHeight={142}
        marginHorizontal={SCREEN_PADDING_HORIZONTAL}
        marginVertical={8}
        borderRadius={16}
        overflow="hidden"
        alignItems="center"
        justifyContent="center"
        backgroundColor={themeColors.surfacePrimary}
        onPress={open}
      >
        {/* Until the picture covers it. */}
        <STText bold size={16} lineHeight={24} color={themeColors.primary100}>
          {t('stock.open_rodizo_margin_banner.title')}
        </STText>
        <Box position="absolute" top={0} left={0} right={0} bottom={0}>
          <Image source={{ uri: picture }} width="100%" height="100%" />
        </Box>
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
            <STSupportContacts
              hotline="stock.open_rodizo_margin_banner.mavelo_hotline"
              email="stock.open_rodizo_margin_banner.mavelo_email"
            />
          </>
        }
        buttonLabel={t('stock.open_rodizo_margin_banner.invalid_rodizo_kyc_cta')}
        buttonId="invalid_rodizo_kyc_cta"
        hasCloseButton
        closeTapId="close-modal"
        onPressButton={onHide}
        onClose={onHide}
      />
    </>
  );
};
