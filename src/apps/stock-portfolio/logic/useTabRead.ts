import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useRefreshing } from '@/core/hooks';
import type { ReadState } from '@/core/utils';

interface View {
  isRead: boolean;
  loading: boolean;
  /** Stays the same function. */
  fetchData: () => Promise<unknown>;
}

/** Has a view of an account read on each visit of the screen, and when its tab is pulled down. */
export const useTabRead = ({ isRead, loading, fetchData }: View) => {
  const [hasTried, setHasTried] = useState(false);
  const read = useCallback(async () => {
    await fetchData();
    setHasTried(true);
  }, [fetchData]);
  useFocusEffect(useCallback(() => void read(), [read]));
  const { refreshing, handleRefreshing } = useRefreshing({ onRefreshing: read });
  const unread = hasTried && !loading ? 'failed' : 'loading';
  const state: ReadState = isRead ? 'read' : unread;
  return { state, retry: () => void read(), refresh: { refreshing, onRefresh: handleRefreshing } };
};
