import { useFocusedRead } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { loadSavingProducts } from '@/core/savings';
import { store } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, SCREEN_PADDING_HORIZONTAL, WButton, WProductSwipeList, WUnread } from '@/libs/ui';
import { SectionTitle } from '../SectionTitle';

/** Saving more: by term and rate, or from the whole list. */
export const InvestedSASection = () => {
  const { t } = useTranslation();
  const { state, retry } = useFocusedRead(async () => {
    await loadSavingProducts();
    return store.getState().ts.listNormalProducts.length || undefined;
  });
  return (
    <Box>
      <SectionTitle title={t('home.invested_sa_section_title')} />
      <Box marginHorizontal={SCREEN_PADDING_HORIZONTAL} gap={12}>
        <WProductSwipeList testIDScreen="home_screen" backgroundColor={themeColors.primary5} />
        {state === 'failed' && (
          <WUnread what={t('home.saving_products')} onRetry={() => void retry()} testIDScreen="home_screen" />
        )}
        <WButton
          variation="secondary"
          minHeight={46}
          label={t('common.see_all')}
          accessibilityLabel="see_all_savings"
          onPress={() => navigate('SavingsHomeScreen')}
        />
      </Box>
    </Box>
  );
};
