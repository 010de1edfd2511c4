/** From this scroll offset on the balance card has left the screen, and the balance stands in the header. */
export const BALANCE_GONE = 120;
