/** `name` is what the root component is registered under; the phone projects start it by that name. */
export const appName = { name: 'tamberlow', displayName: 'tamberlow' } as const;
