const UNDER_WAY = ['new', 'pending', 'processing'];

/** Whether a bank or a clerk is still at work on a movement. */
export const isUnderWay = (movement?: { status?: string | null }) =>
  UNDER_WAY.includes(movement?.status ?? '');
