import { Log } from '@/app/log/Log';
import { useService } from '@/app/registry/useService';
import { settingsStore } from '@/app/settings/settingsStore';
import { Persistor } from '@/app/store/persistence/Persistor';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import type { Language } from '@/localisation/textPair';
import { i18n } from '@/localisation/v2/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { restartApp } from '@/platform/restart/restartApp';

export function useChangeLanguage(): (language: Language) => void {
  const dispatch = useAppDispatch();
  const { setSetting } = useService(settingsStore).actions;
  const persistor = useService(Persistor);

  return (language) => {
    if (language === i18n.getLanguage()) return;
    dispatch(setSetting({ setting: 'languageOverride', value: language }));
    showAlert(
      i18n.getString('menu.settings.languages.switchAlert.title', language),
      i18n.getString('menu.settings.languages.switchAlert.message', language),
      [{ text: 'OK', onPress: () => restartOnceStored(persistor) }],
      { cancelable: false },
    );
  };
}

/** The screens speak the new language already, so going on without a restart is better than losing anything by one. */
async function restartOnceStored(persistor: Persistor): Promise<void> {
  try {
    await persistor.flush();
    await restartApp();
  } catch (error) {
    Log.error(error, 'Could not restart in the new language');
  }
}
