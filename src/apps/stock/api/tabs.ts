import { makeEventNotifier } from '@/core/utils';

// The tabs of a stock's page tell whether they have anything to show: the tab bar leaves out those that have not.
export const loadedDataInEvaluationTabNotifer = makeEventNotifier<boolean>('loadedDataInEvaluationTab');
export const useLoadedDataInEvaluationTabListener = loadedDataInEvaluationTabNotifer.useEventListener;

export const loadedDataInValuationTabNotifer = makeEventNotifier<boolean>('loadedDataInValuationTab');
export const useLoadedDataInValuationTabListener = loadedDataInValuationTabNotifer.useEventListener;
