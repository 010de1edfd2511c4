import { showError } from '@/core/toast';
import { TOAST_ABOVE_BUTTON } from '@/libs/ui';

/** Every step of the check ends in a button, which stays in reach. */
export const showProblem = (text: string) => showError(text, TOAST_ABOVE_BUTTON);
