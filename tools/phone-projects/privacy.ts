import type { ExpoConfig } from 'expo/config';

type Manifest = NonNullable<NonNullable<ExpoConfig['ios']>['privacyManifests']>;
type Purpose = 'AppFunctionality' | 'Analytics' | 'DeveloperAdvertising' | 'ProductPersonalization';

const APP: Purpose[] = ['AppFunctionality'];
/** What the services for statistics and messages hear of a customer, too. */
const PROFILE: Purpose[] = [
  'AppFunctionality',
  'Analytics',
  'DeveloperAdvertising',
  'ProductPersonalization',
];

/** What customers give or leave behind, and what for, by Apple's names. The store's own questions ask for the same. */
const COLLECTED: Record<string, Purpose[]> = {
  Name: PROFILE,
  EmailAddress: PROFILE,
  PhoneNumber: PROFILE,
  PhysicalAddress: APP,
  // Bank accounts.
  PaymentInfo: APP,
  OtherFinancialInfo: PROFILE,
  PreciseLocation: APP,
  // The face in a selfie is compared with the one on the card.
  SensitiveInfo: APP,
  Contacts: APP,
  PhotosorVideos: APP,
  AudioData: APP,
  CustomerSupport: APP,
  OtherUserContent: APP,
  UserID: PROFILE,
  DeviceID: PROFILE,
  PurchaseHistory: PROFILE,
  ProductInteraction: PROFILE,
  CrashData: APP,
  PerformanceData: APP,
  // The number, the birthday and the rest of an identity card.
  OtherDataTypes: APP,
};

/** What the measuring of advertisements joins with what others know, when the customer has agreed. */
const TRACKED = ['UserID', 'DeviceID', 'PurchaseHistory', 'ProductInteraction'];

const TYPE = 'NSPrivacyCollectedDataType';

/** An iPhone lets nobody reach these domains until the customer has agreed; their services have others for the rest. */
const TRACKING_DOMAINS = ['taps.singular.net', 'app-analytics-services-att.com'];

export const privacyManifests: Manifest = {
  NSPrivacyTracking: true,
  NSPrivacyTrackingDomains: TRACKING_DOMAINS,
  NSPrivacyCollectedDataTypes: Object.entries(COLLECTED).map(([name, purposes]) => ({
    NSPrivacyCollectedDataType: `${TYPE}${name}`,
    NSPrivacyCollectedDataTypeLinked: true,
    NSPrivacyCollectedDataTypeTracking: TRACKED.includes(name),
    NSPrivacyCollectedDataTypePurposes: purposes.map((purpose) => `${TYPE}Purpose${purpose}`),
  })),
};
