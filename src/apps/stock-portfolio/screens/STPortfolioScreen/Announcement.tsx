import { useStockPortfolioAnnouncement } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { Box, STWarningBox } from '@/libs/ui';

/** Tells of what the page behind it explains. The configuration switches it on, the customer closes it. */
export const Announcement = () => {
  const { t } = useTranslation();
  const { isShowAnnouncement, url, variant, onCloseAnnouncement, onPressAnnouncement } =
    useStockPortfolioAnnouncement();
  if (!isShowAnnouncement) return null;
  return (
    <Box>
      <STWarningBox
        theme={variant === 'warning' ? 'warning' : 'destructive'}
        title={t('stock.main_portfolio.announcement.title')}
        content={t('stock.main_portfolio.announcement.content')}
        findOutLabel={url ? t('common.detail') : undefined}
        onFindOut={onPressAnnouncement}
        onClose={onCloseAnnouncement}
      />
    </Box>
  );
};
