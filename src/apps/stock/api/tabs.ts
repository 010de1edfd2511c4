import { makeEventNotifier } from '@/core/utils';

/** Two pages may be open at once: each tab bar goes by what is said about its own stock. */
export interface TabReport {
  code: string;
  /** Missing while nobody knows, also because it could not be read. */
  hasData?: boolean;
}

// The tabs of a stock's page tell whether they have anything to show: the tab bar leaves out those that have not.
export const loadedDataInEvaluationTabNotifer = makeEventNotifier<TabReport>('loadedDataInEvaluationTab');
export const useLoadedDataInEvaluationTabListener = loadedDataInEvaluationTabNotifer.useEventListener;

export const loadedDataInValuationTabNotifer = makeEventNotifier<TabReport>('loadedDataInValuationTab');
export const useLoadedDataInValuationTabListener = loadedDataInValuationTabNotifer.useEventListener;
