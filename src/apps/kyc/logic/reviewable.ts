import type { KYCState } from '@/core/state/slices/kyc';

const PICTURES = [
  'uploadedFrontImagePath',
  'uploadedBackImagePath',
  'uploadedSelfiePath',
  'uploadedSelfieLeftPath',
  'uploadedSelfieRightPath',
] as const satisfies readonly (keyof KYCState)[];

/** Whether all pictures are stored that a person needs to look at the check. */
export const hasAllPictures = (kyc: KYCState) => PICTURES.every((picture) => kyc[picture]);
