/** The ring that shows how an account is divided, and how thick it is. */
export const PIE_SIZE = 280;
export const PIE_WIDTH = 25;
