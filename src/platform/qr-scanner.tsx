import { lazy, Suspense } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type QrScannerProps = {
  style?: StyleProp<ViewStyle>;
  /** Called for every QR code that the camera sees, over and over while it stays in view. */
  onCode: (text: string) => void;
  /** False keeps the picture and looks for no codes. */
  isActive?: boolean;
};

export type ReadQrCode = (uri: string) => Promise<string | undefined>;

const CameraView = lazy(async () => ({ default: (await import('expo-camera')).CameraView }));

export const QrScanner = ({ style, onCode, isActive = true }: QrScannerProps) => (
  <Suspense>
    <CameraView
      style={style}
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={isActive ? ({ data }) => onCode(data) : undefined}
    />
  </Suspense>
);

/** The text of the QR code in a local picture, nothing when it shows none. */
export const readQrCode: ReadQrCode = async (uri) => {
  const { scanFromURLAsync } = await import('expo-camera');
  return (await scanFromURLAsync(uri, ['qr']))[0]?.data;
};
