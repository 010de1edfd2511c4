/**
 * `name` is what the root component is registered under, and crash reports name it; the phone projects start it by that
 * name. Customers know the app as Mavelo.
 */
export const appName = { name: 'tamberlow', displayName: 'tamberlow' } as const;
