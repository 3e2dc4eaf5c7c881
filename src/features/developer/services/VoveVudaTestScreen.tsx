import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { toPlainError } from '@/app/store/toPlainError';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { VibeSdk } from '@/features/menu/public/trevvo/VibeSdk';
import { pretendFailure, pretendSignIn } from './pretendSignIn';

export function VoveVudaTestScreen() {
  const [vid, setVid] = useState('');
  const [errorText, setErrorText] = useState('None');
  const [isBusy, setIsBusy] = useState(false);
  const showFailure = (error: unknown) => setErrorText(JSON.stringify(toPlainError(error)));

  // After every drawing, so that the id follows whatever has happened to the sign-in.
  useEffect(() => {
    registeredVid().then((id) => id !== undefined && setVid(id), showFailure);
  });

  async function refreshVid() {
    setIsBusy(true);
    await loginAnew().then(setVid, showFailure);
    setIsBusy(false);
  }

  function logout() {
    VibeSdk.auth.logout().then((isOut) => (isOut ? setVid('') : setErrorText('Failed to log out')), showFailure);
  }

  function pretend() {
    pretendSignIn();
    VibeSdk.auth.getVid().then(setVid, showFailure);
  }

  return (
    <ScrollViewScreen contentContainerStyle={styles.content}>
      <Text>Anonymous VibeId (vid):</Text>
      <Text selectable style={styles.box}>
        {vid}
      </Text>
      <TextButton variant="primary" text="Refresh vid" isLoading={isBusy} onPress={refreshVid} />
      <TextButton variant="primary" text="Log uit" disabled={!vid} onPress={logout} />
      <TextButton variant="outline" text="Pretend a sign-in" onPress={pretend} />
      <TextButton variant="outline" text="Pretend a failure" onPress={() => showFailure(pretendFailure())} />
      <Text selectable style={styles.box}>{`Error: ${errorText}`}</Text>
    </ScrollViewScreen>
  );
}

async function registeredVid(): Promise<string | undefined> {
  return (await VibeSdk.auth.isRegistered()) ? VibeSdk.auth.getVid() : undefined;
}

async function loginAnew(): Promise<string> {
  if (await VibeSdk.auth.isRegistered()) await VibeSdk.auth.logout();
  return VibeSdk.auth.anonymousLogin();
}

const { spacing12, spacing16 } = styleConsts;

const styles = StyleSheet.create({
  content: { gap: spacing12, padding: spacing16 },
  box: { minHeight: 48, padding: spacing12, backgroundColor: Colors.white, fontFamily: 'Courier New' },
});
