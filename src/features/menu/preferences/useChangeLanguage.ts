/*
 * Gives a function that switches the app's language, in three steps: store the choice, tell the
 * user, and restart once the choice has been persisted.
 */
import { useService } from '@/app/registry/useService';
import { settingsStore } from '@/app/settings/settingsStore';
import { Persistor } from '@/app/store/persistence/Persistor';
import { restartOnceStored } from '@/app/store/persistence/restartOnceStored';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import type { Language } from '@/localisation/textPair';
import { i18n } from '@/localisation/v2/i18n';
import { showAlert } from '@/platform/alert/showAlert';

export function useChangeLanguage(): (language: Language) => void {
  const dispatch = useAppDispatch();
  const { setSetting } = useService(settingsStore).actions;
  const persistor = useService(Persistor);

  return (language) => {
    // Choosing the language already in use would otherwise ask for a restart that changes nothing.
    if (language === i18n.getLanguage()) return;
    dispatch(setSetting({ setting: 'languageOverride', value: language }));
    // The texts are asked for in the chosen language, as the app itself still runs in the old one.
    // The alert can't be dismissed, so OK, and with it the restart, is the only way on.
    showAlert(
      i18n.getString('menu.settings.languages.switchAlert.title', language),
      i18n.getString('menu.settings.languages.switchAlert.message', language),
      [{ text: 'OK', onPress: () => restartOnceStored(persistor) }],
      { cancelable: false },
    );
  };
}
