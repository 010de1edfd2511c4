// Stand-ins until the app's analytics and support chat are here.
export const useStartChat = () => (_location?: string) => undefined;
export const useLogEvent = () => (_name: string, _parameters?: Record<string, unknown>) => undefined;
export const useLogTapBanner = () => (_parameters: { image_url: string; position: number; url: string }) =>
  undefined;
