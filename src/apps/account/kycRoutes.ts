// What the steps of the identity check are opened with.

export interface PartnerIntegrationStep {
  /** Whose account is being opened. */
  partnerCode: 'dc' | 'kafi' | 'rodizo';
  stepId: string;
}

interface KYCStep {
  /** The check is a step of a partner's account opening, which draws the header itself. */
  useAsTemplate?: boolean;
}

interface KYCResult extends KYCStep {
  status: 'success' | 'failed' | 'pending';
  message?: string;
  title?: string;
  partnerIntegrationStep?: PartnerIntegrationStep;
}

declare module '@/core/navigation' {
  interface RouteParams {
    SelectKYCMethodScreen: KYCStep | undefined;
    KYCGuide: KYCStep | undefined;
    RequestPermissions: (KYCStep & { fromScreen?: string; title?: string }) | undefined;
    KYCCaptureDocument: KYCStep | undefined;
    KYCReviewInfo: KYCStep | undefined;
    KYCEditInfoScreen: KYCStep | undefined;
    /** `isFont`: the front of the card, else its back. */
    KYCCamera: KYCStep & { isFont: boolean };
    /** `from`: who only wants the selfie again. */
    KYCFaceIdGuide: (KYCStep & { from?: string }) | undefined;
    KYCFaceIdCamera: (KYCStep & { partnerIntegrationStep?: PartnerIntegrationStep }) | undefined;
    KYCManualScreen: KYCStep | undefined;
    KYCResultScreen: KYCResult;
    KYCStatusDetail: undefined;
    KYCUpdateFaceIdCamera: KYCStep | undefined;
  }
}
