import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { askCameraPermission, checkCameraPermission } from '@/platform/photos/cameraPermission';

type PermissionRequestState = 'busy' | 'granted' | 'requestPermission' | 'referToSystemSettings';

const permissions = { camera: { check: checkCameraPermission, ask: askCameraPermission } };
const stateByAnswer = { granted: 'granted', blocked: 'referToSystemSettings', askable: 'requestPermission' } as const;

/** Follows a permission, also when the traveller changes it in the system's settings. */
export function useRequestPermission(name: keyof typeof permissions) {
  const { check, ask } = permissions[name];
  const [state, setState] = useState<PermissionRequestState>('busy');

  useEffect(() => {
    void check().then((answer) => setState(stateByAnswer[answer]));
    const subscription = AppState.addEventListener('change', async (appState) => {
      if (appState !== 'active') return;
      const isGranted = (await check()) === 'granted';
      // The system's own question also sends the app to the background and back: a refusal there keeps its warning.
      setState((former) => (isGranted ? 'granted' : former === 'granted' ? 'requestPermission' : former));
    });
    return () => subscription.remove();
  }, [check]);

  async function requestPermission(): Promise<PermissionRequestState> {
    if (state === 'busy' || state === 'granted') return state;
    setState('busy');
    const outcome = (await ask()) ? 'granted' : 'referToSystemSettings';
    setState(outcome);
    return outcome;
  }

  return { state, requestPermission };
}
