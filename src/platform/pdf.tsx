import { lazy, Suspense } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

const Pdf = lazy(() => import('react-native-pdf'));

export type PdfViewProps = {
  /** Address of the document, remote or local. */
  uri: string;
  style?: StyleProp<ViewStyle>;
  /** The part that is loaded, from 0 to 1. */
  onLoadProgress?: (part: number) => void;
  onLoadComplete?: (pages: number) => void;
  onError?: () => void;
};

/** Shows all pages of a PDF; untrusted certificates are refused. */
export const PdfView = ({ uri, style, onLoadProgress, onLoadComplete, onError }: PdfViewProps) => (
  <Suspense>
    <Pdf
      source={{ uri }}
      style={style}
      trustAllCerts={false}
      onLoadProgress={onLoadProgress}
      onLoadComplete={(pages) => onLoadComplete?.(pages)}
      onError={() => onError?.()}
    />
  </Suspense>
);
