/** The part of a Vietnamese first name by which one is called: its last two words. */
export const formatHeaderFirstName = (name?: string | null) =>
  name ? name.split(' ').slice(-2).join(' ') : undefined;
