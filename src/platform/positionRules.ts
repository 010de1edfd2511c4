/** How exactly a position is wanted, how long it is looked for and how old it may be, in ms. */
export const POSITION = { enableHighAccuracy: true, timeout: 15_000, maximumAge: 10_000 } as const;
