import { ActivityIndicator } from 'react-native';
import type { usePaginatedList } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { WUnread } from './WUnread';

type Pages = ReturnType<typeof usePaginatedList>;

export interface WNextPageProps {
  pages: Pick<Pages, 'loadingMore' | 'isMoreUnread' | 'loadMore'>;
  /** What a failure names: "Chưa tải được {{what}}". */
  what?: string;
  testIDScreen: string;
}

/** Stands below a list's rows while more of them are on their way, and when these could not be read. */
export const WNextPage = ({ pages, what, testIDScreen }: WNextPageProps) => {
  const { t } = useTranslation();
  if (!pages.loadingMore && !pages.isMoreUnread) return null;
  return (
    <Box alignItems="center" marginVertical={24}>
      {pages.loadingMore ? (
        <ActivityIndicator color={themeColors.primary100} />
      ) : (
        <WUnread
          what={what ?? t('common.data')}
          justifyContent="center"
          onRetry={() => void pages.loadMore()}
          testIDScreen={testIDScreen}
        />
      )}
    </Box>
  );
};
