import { Config } from '@/core/config';
import { Trans, useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, STPopupMessage, STText } from '@/libs/ui';
import { openUrl } from '@/platform/open-url';

/** Why money or shares can't leave a sub-account now. */
export type Notice =
  'batching' | 'missing_bank_account' | 'invalid_account' | 'invalid_internal_transfer' | 'have_no_stock';

const TEXTS: Record<Notice, { title: TextKey; description: TextKey; cta: TextKey }> = {
  batching: {
    title: 'stock.portfolio_asset_tab.batch_title',
    description: 'stock.portfolio_asset_tab.batch_description',
    cta: 'common.understood',
  },
  missing_bank_account: {
    title: 'stock.portfolio_asset_tab.missing_bank_account_title',
    description: 'stock.portfolio_asset_tab.missing_bank_account_description',
    cta: 'stock.portfolio_asset_tab.missing_bank_account_cta',
  },
  invalid_account: {
    title: 'stock.portfolio_asset_tab.invalid_account_title',
    description: 'stock.portfolio_asset_tab.invalid_account_description',
    cta: 'common.understood',
  },
  invalid_internal_transfer: {
    title: 'stock.portfolio_asset_tab.invalid_internal_transfer_title',
    description: 'stock.portfolio_asset_tab.invalid_internal_transfer_description',
    cta: 'common.understood',
  },
  have_no_stock: {
    title: 'stock.portfolio_asset_tab.have_no_stock_title',
    description: 'stock.portfolio_asset_tab.have_no_stock_description',
    cta: 'common.understood',
  },
};

const Contacts = () => {
  const link = (url: string) => (
    <STText semiBold color={themeColors.primary100} onPress={() => void openUrl(url)} />
  );
  return (
    <Box gap={8} marginTop={16} paddingTop={16} borderTopWidth={1} borderTopColor={themeColors.breakLine}>
      <STText>
        <Trans
          i18nKey="stock.portfolio_asset_tab.mavelo_hotline"
          values={{ hotline: Config.SUPPORT_HOTLINE }}
          components={{ blueText: link(`tel:${Config.SUPPORT_HOTLINE}`) }}
        />
      </STText>
      <STText>
        <Trans
          i18nKey="stock.portfolio_asset_tab.mavelo_email"
          values={{ email: Config.SUPPORT_EMAIL }}
          components={{ blueText: link(`mailto:${Config.SUPPORT_EMAIL}`) }}
        />
      </STText>
    </Box>
  );
};

interface MoneyNoticeProps {
  notice?: Notice;
  onClose: () => void;
  /** What the button does beside closing. */
  onPress?: () => void;
  /** Opens a second sub-account, for who may have one. */
  onOpenMargin?: () => void;
}

/** Tells why money stays where it is, and what helps. */
export const MoneyNotice = ({ notice, onClose, onPress, onOpenMargin }: MoneyNoticeProps) => {
  const { t } = useTranslation();
  if (!notice) return null;
  const { title, description, cta } = TEXTS[notice];
  const openMargin = notice === 'invalid_internal_transfer' ? onOpenMargin : undefined;
  return (
    <STPopupMessage
      visible
      title={t(title)}
      description={
        <>
          <STText color={themeColors.text80}>{t(description)}</STText>
          {notice === 'invalid_account' && <Contacts />}
        </>
      }
      buttonLabel={t(cta)}
      onPressButton={() => {
        onClose();
        onPress?.();
      }}
      secondaryButtonLabel={openMargin && t('stock.portfolio_asset_tab.invalid_internal_transfer_cta_1')}
      onPressSecondaryButton={() => {
        onClose();
        openMargin?.();
      }}
      onClose={onClose}
    />
  );
};
