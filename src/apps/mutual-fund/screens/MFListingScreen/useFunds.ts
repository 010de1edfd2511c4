import { useFocusedRead } from '@/core/hooks';
import { readFunds } from '../../api/funds';

/** The funds on offer. */
export const useFunds = () => useFocusedRead(readFunds);
