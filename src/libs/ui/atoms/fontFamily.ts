export const SupportedFontFamily = { MULI: 'muli', NUNITO: 'nunito' } as const;
export type SupportedFontFamily = (typeof SupportedFontFamily)[keyof typeof SupportedFontFamily];

interface Faces {
  extraBold: string;
  extraBoldItalic: string;
  bold: string;
  boldItalic: string;
  medium: string;
  mediumItalic: string;
  semiBold?: string;
  semiBoldItalic?: string;
  regular: string;
  regularItalic: string;
}

export const supportedFontFamily: Record<SupportedFontFamily, Faces> = {
  muli: {
    extraBold: 'Muli-ExtraBold',
    extraBoldItalic: 'Muli-ExtraBoldItalic',
    bold: 'Muli-Bold',
    boldItalic: 'Muli-BoldItalic',
    medium: 'Muli-Medium',
    mediumItalic: 'Muli-MediumItalic',
    regular: 'Muli-Regular',
    regularItalic: 'Muli-Italic',
  },
  nunito: {
    extraBold: 'Nunito-ExtraBold',
    extraBoldItalic: 'Nunito-ExtraBoldItalic',
    bold: 'Nunito-Bold',
    boldItalic: 'Nunito-BoldItalic',
    medium: 'Nunito-Medium',
    mediumItalic: 'Nunito-MediumItalic',
    semiBold: 'Nunito-SemiBold',
    semiBoldItalic: 'Nunito-SemiBoldItalic',
    regular: 'Nunito-Regular',
    regularItalic: 'Nunito-Italic',
  },
};

/** The heaviest weight that is set wins. */
export interface WeightProps {
  extraBold?: boolean;
  bold?: boolean;
  semiBold?: boolean;
  medium?: boolean;
  regular?: boolean;
}

export interface FaceProps extends WeightProps {
  useFontFamily?: SupportedFontFamily;
  italic?: boolean;
}

/** The name of the font face; families without a semi-bold face fall through to the next weight. */
export const getFontFamily = ({
  useFontFamily = SupportedFontFamily.MULI,
  extraBold,
  bold,
  semiBold,
  medium,
  italic,
}: FaceProps) => {
  const faces: Faces | undefined = supportedFontFamily[useFontFamily];
  if (!faces) return italic ? supportedFontFamily.muli.regularItalic : supportedFontFamily.muli.regular;
  if (extraBold) return italic ? faces.extraBoldItalic : faces.extraBold;
  if (bold) return italic ? faces.boldItalic : faces.bold;
  if (semiBold && faces.semiBold) return (italic && faces.semiBoldItalic) || faces.semiBold;
  if (medium) return faces.medium;
  return italic ? faces.regularItalic : faces.regular;
};
