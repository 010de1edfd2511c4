import { useCallback, useState } from 'react';

export const useLoadingMore = ({ loadMore }: { loadMore: () => void }) => ({
  handleLoadMore: useCallback(() => loadMore(), [loadMore]),
});

/** `refreshing` holds for as long as a promise of `onRefreshing` is pending. */
export const useRefreshing = ({ onRefreshing }: { onRefreshing: () => unknown }) => {
  const [refreshing, setRefreshing] = useState(false);
  const handleRefreshing = useCallback(() => {
    const work = onRefreshing();
    if (!(work instanceof Promise)) return;
    setRefreshing(true);
    const finish = () => setRefreshing(false);
    work.then(finish, finish);
  }, [onRefreshing]);
  return { refreshing, handleRefreshing };
};
