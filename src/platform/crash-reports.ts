import * as Sentry from '@sentry/react-native';

export type CrashReportSettings = {
  address: string;
  release: string;
  distribution: string;
  environment: string;
  enabled: boolean;
  traceSampleRate: number;
  /** Whether an event of this level is sent. */
  sends: (level: string | undefined) => boolean;
  /** What a report tells of an address that the app had asked before. */
  tells: (address: string) => string;
};

export type StartCrashReports = (settings: CrashReportSettings) => void;

export const startCrashReports: StartCrashReports = (settings) =>
  Sentry.init({
    dsn: settings.address,
    release: settings.release,
    dist: settings.distribution,
    environment: settings.environment,
    enabled: settings.enabled,
    tracesSampleRate: settings.traceSampleRate,
    debug: false,
    enableAutoPerformanceTracing: false,
    // An iPhone notes whole addresses by itself.
    enableNetworkBreadcrumbs: false,
    beforeBreadcrumb: ({ data, ...step }) => ({
      ...step,
      data: typeof data?.url === 'string' ? { ...data, url: settings.tells(data.url) } : data,
    }),
    beforeSend: (event) => (settings.sends(event.level) ? event : null),
  });
