import { NewspaperIcon } from 'phosphor-react-native/src/icons/Newspaper';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { STCircleButton, UnreadDot } from '@/libs/ui';

/** The way to the section's news, marked while there are notifications that the customer hasn't seen. */
export const NewsButton = () => {
  const { t } = useTranslation();
  const hasNew = useAppSelector((state) => !!state.stock.hasNewNotification);
  return (
    <STCircleButton
      accessibilityLabel="open-stock-home"
      spokenLabel={t('stock.main_portfolio.news')}
      onPress={() => navigate('STHomeScreen')}
    >
      <NewspaperIcon size={20} color={themeColors.text100} />
      {hasNew ? <UnreadDot borderColor={themeColors.background700} /> : null}
    </STCircleButton>
  );
};
