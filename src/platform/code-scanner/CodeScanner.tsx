import { CameraView } from 'expo-camera';
import { useEffect, useState } from 'react';
import { AppState, StyleSheet } from 'react-native';
import { askCameraPermission, checkCameraPermission } from '../photos/cameraPermission';
import type { CodeScannerProps } from './codeScannerProps';

/** Asks for the camera and fills its parent with the picture. */
export function CodeScanner({ onRead, renderProblem }: CodeScannerProps) {
  const isPermitted = useCameraPermission();
  const [hasFailed, setHasFailed] = useState(false);

  if (isPermitted === undefined) return null;
  if (!isPermitted) return renderProblem('refused');
  if (hasFailed) return renderProblem('absent');
  return (
    <CameraView
      mute
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => onRead(data)}
      onMountError={() => setHasFailed(true)}
      style={StyleSheet.absoluteFill}
    />
  );
}

/** Asks once, and looks again when the traveller comes back, perhaps from the settings. */
function useCameraPermission(): boolean | undefined {
  const [isPermitted, setIsPermitted] = useState<boolean>();
  useEffect(() => {
    askCameraPermission().then(setIsPermitted, () => setIsPermitted(false));
    const subscription = AppState.addEventListener('change', async (state) => {
      if (state === 'active' && (await checkCameraPermission()) === 'granted') setIsPermitted(true);
    });
    return () => subscription.remove();
  }, []);
  return isPermitted;
}
