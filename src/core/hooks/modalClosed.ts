import { makeEventNotifier } from '../utils';

/** Tells that a modal has finished closing. */
export const modalCompletelyClosedNotifer = makeEventNotifier('ModalCompletelyClosed');
export const useModalCompletelyClosedListener = modalCompletelyClosedNotifer.useEventListener;
