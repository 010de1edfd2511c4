/** The last section can be scrolled clear of the order button over the page. */
export const TAB_CONTENT = { gap: 32, paddingTop: 16, paddingBottom: 120 };
