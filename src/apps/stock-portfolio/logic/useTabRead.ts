import { useFocusedRead, useMissing } from '@/core/hooks';
import { answerInTime, type ReadState } from '@/core/utils';

interface View {
  isRead: boolean;
  /** Another function reads something else. */
  fetchData: () => Promise<unknown>;
}

/**
 * Has a view of an account read on each visit of the screen, and when its tab is pulled down. What hasn't come in time is
 * told to be missing, and asked for again.
 */
export const useTabRead = ({ isRead, fetchData }: View) => {
  const read = async () => void (await answerInTime(fetchData));
  const { state: unread, refreshing, refresh, retry } = useFocusedRead(read, { about: fetchData });
  const state: ReadState = isRead ? 'read' : unread;
  useMissing(state === 'failed', fetchData);
  return { state, retry, refresh: { refreshing, onRefresh: refresh } };
};
