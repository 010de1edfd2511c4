/** What the app and its servers share. The values are those of the app's development settings. */
export interface Settings {
  apiKey: string;
  requestSecret: string;
  /** Signs the results of identity checks. */
  kycSigningKey: string;
  /** Hashes the numbers of cards whose holders have left. */
  formerCardsKey: string;
  /** Opens the service that reads identity documents. */
  kycReaderToken: string;
  /** Opens the forum. */
  forumKey: string;
  /** Opens the wallet mode's calls. */
  walletKey: string;
  /** Signs them. */
  walletSecret: string;
  /** Whom customers ask for help. */
  supportHotline: string;
  supportEmail: string;
  /** Where this server is reached, for the links in letters; a request may name any host. */
  address: string;
  /** Where the browser version stands: links that customers send each other lead there. */
  appAddresses: string[];
  /** Addresses of devices that may open `/phone` and the controls beside this machine. */
  devices: string[];
}

export const readSettings = (): Settings => ({
  apiKey: process.env.API_KEY ?? 'DevelopmentOnlyApiKey00000000000',
  requestSecret: process.env.REQUEST_SECRET ?? '',
  kycSigningKey: process.env.EKYC_SIGNING_KEY ?? 'DevelopmentOnlySigningKey0000000',
  formerCardsKey: process.env.FORMER_CARDS_KEY ?? 'DevelopmentOnlyFormerCardsKey000',
  kycReaderToken: process.env.KYC_READER_TOKEN ?? '00000000-0000-4000-8000-000000000000',
  forumKey: process.env.DISCOURSE_API_KEY ?? 'development',
  walletKey: process.env.ZLP_APP_API_KEY ?? 'development',
  walletSecret: process.env.ZLP_CHECKSUM_SECRET ?? 'development',
  supportHotline: process.env.SUPPORT_HOTLINE ?? '0000000000',
  supportEmail: process.env.SUPPORT_EMAIL ?? 'support@tamberlow.example',
  address: process.env.SERVER_ADDRESS ?? '',
  appAddresses: process.env.APP_ADDRESS?.split(',') ?? [],
  devices: process.env.LET_IN?.split(',') ?? [],
});
