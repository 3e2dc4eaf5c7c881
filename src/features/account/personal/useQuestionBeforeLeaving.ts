import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useAppSelector } from '@/app/store/useAppSelector';
import { i18n } from '@/localisation/v1/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { hasAccountSession } from '../public/session/mijnVelunoStore';

/** Whichever way the traveller leaves: by the header, a swipe or the phone's own button. */
export function useQuestionBeforeLeaving(hasUnsavedText: boolean): void {
  const navigation = useNavigation();
  // Without a session nothing can be saved any more.
  const hasSession = useAppSelector(hasAccountSession);
  const { title, message, stay, leave } = i18n.screens.mijnVeluno.personal.information.leaving;

  usePreventRemove(hasUnsavedText && hasSession, ({ data }) =>
    showAlert(title, message, [
      { text: stay, style: 'cancel' },
      { text: leave, style: 'destructive', onPress: () => navigation.dispatch(data.action) },
    ]),
  );
}
