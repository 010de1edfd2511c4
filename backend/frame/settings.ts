/** What the app and its servers share. The values are those of the app's development settings. */
export interface Settings {
  apiKey: string;
  requestSecret: string;
}

export const readSettings = (): Settings => ({
  apiKey: process.env.API_KEY ?? 'DevelopmentOnlyApiKey00000000000',
  requestSecret: process.env.REQUEST_SECRET ?? '',
});
