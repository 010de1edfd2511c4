import { PDFViewerScreen } from '@/screens/PDFViewerScreen';

/** A broker house's report. */
export const STPDFViewerScreen = () => <PDFViewerScreen downloadTestID="download-file-pdf" />;
