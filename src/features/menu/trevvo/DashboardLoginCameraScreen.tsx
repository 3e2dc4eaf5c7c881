/*
 * Scans a code with the camera and passes its text as a session token to a modal that signs in
 * with it. The token in state links the two: while it is undefined there is no modal, and closing
 * the modal clears it so that the next read counts.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { Colors } from '@/design-system/colors/Colors';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { Screen } from '@/design-system/screens/Screen';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { i18n } from '@/localisation/v2/i18n';
import { CodeScanner } from '@/platform/code-scanner/CodeScanner';
import type { CameraProblem } from '@/platform/code-scanner/codeScannerProps';
import { OnBarcodeReadModal } from './OnBarcodeReadModal';

export function DashboardLoginCameraScreen() {
  const [sessionToken, setSessionToken] = useState<string>();
  // The scanner is mounted just while this screen is in front. The token does not depend on it, so
  // an open modal outlives the scanner.
  const isFocused = useIsScreenInFront();
  return (
    <Screen style={styles.dark}>
      {isFocused && (
        <CodeScanner
          onRead={(text) => setSessionToken((held) => held ?? text)}
          renderProblem={(problem) => <NoPicture problem={problem} />}
        />
      )}
      {sessionToken !== undefined && (
        <OnBarcodeReadModal sessionToken={sessionToken} closeModal={() => setSessionToken(undefined)} />
      )}
    </Screen>
  );
}

function NoPicture({ problem }: { problem: CameraProblem }) {
  // Any problem other than 'refused' gets the text for an undefined device.
  const message = i18n.voveVuda.cameraLogin[problem === 'refused' ? 'noCameraPermission' : 'undefinedDevice'];
  return (
    <Screen>
      <LumoraCard type="oeps" message={message} style={lumoraStyles.cardWithMargin} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  dark: { backgroundColor: Colors.black },
});
