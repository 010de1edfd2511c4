// What may be typed where funds are bought and sold.

export const MF_BUY_INITIAL_SUGGESTIONS = [10_000_000, 50_000_000, 100_000_000];
export const MF_BUY_DEFAULT_MIN_AMOUNT = 100_000;
export const MF_BUY_DEFAULT_MAX_AMOUNT = 10_000_000_000;
