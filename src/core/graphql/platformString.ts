import { device } from '@/platform/device';
import { IOS_MODELS } from './iosModels';

// The servers know the word in this spelling.
const UNKNOWN = 'Unknow';

/** The phone as a request names it; nothing in a browser. */
export const getPlatformString = (): string | undefined => {
  const { os, osVersion, osBuild, manufacturer, model, modelId } = device;
  if (os === 'iOS') return `${os} - ${osVersion}(${osBuild});${IOS_MODELS[modelId] ?? UNKNOWN}`;
  if (os !== 'Android') return undefined;
  return `${os} - ${osVersion};${model ? `${manufacturer.toUpperCase()} - ${model}` : UNKNOWN}`;
};
