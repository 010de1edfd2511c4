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
    beforeSend: (event) => (settings.sends(event.level) ? event : null),
  });
