import { lazy, Suspense, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { covered } from './dialogs';

const Pdf = lazy(() => import('react-native-pdf'));

export type PdfViewProps = {
  /** Address of the document, remote or local. */
  uri: string;
  style?: StyleProp<ViewStyle>;
  /** What readers find in place of the pages. */
  text?: ReactNode;
  /** The part that is loaded, from 0 to 1. */
  onLoadProgress?: (part: number) => void;
  onLoadComplete?: (pages: number) => void;
  onError?: () => void;
};

/** iPhones before iOS 17 take no address with blanks or accents. What is escaped already stays as it is. */
const escaped = (uri: string) =>
  /^https?:/i.test(uri) ? encodeURI(uri).replace(/%25(?=[\da-f]{2})/gi, '%') : uri;

/** Shows all pages of a PDF; untrusted certificates are refused. */
export const PdfView = ({ uri, style, text, onLoadProgress, onLoadComplete, onError }: PdfViewProps) => (
  <View style={style}>
    <View style={styles.pages} {...covered(!!text)}>
      <Suspense>
        <Pdf
          source={{ uri: escaped(uri) }}
          style={styles.pages}
          trustAllCerts={false}
          // Each screen has a sign of its own; the library's is a figure.
          renderActivityIndicator={() => <View />}
          onLoadProgress={onLoadProgress}
          onLoadComplete={(pages) => onLoadComplete?.(pages)}
          onError={() => onError?.()}
        />
      </Suspense>
    </View>
    {text ? (
      <ScrollView style={styles.text} contentContainerStyle={styles.paragraphs}>
        {text}
      </ScrollView>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  pages: { flex: 1 },
  text: { ...StyleSheet.absoluteFill, backgroundColor: '#fff' },
  paragraphs: { padding: 16 },
});
