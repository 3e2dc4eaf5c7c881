/*
 * Holds the traveller on the screen while the stored alert settings are incomplete, and asks
 * whether to leave all the same. The check and the message read the same state, so the alert names
 * just the choices that are empty.
 */
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useAppSelector } from '@/app/store/useAppSelector';
import { i18n } from '@/localisation/v1/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import type { PingelState } from '../public/route-alerts/pingelStore';

/** Warns the traveller who leaves with a choice that no alert can match. */
export function useLeaveGuard(): void {
  const navigation = useNavigation();
  const pingel = useAppSelector((state) => state.pingel);
  // The held action comes along in data. Dispatching it again when the traveller confirms finishes
  // the very move that was stopped, be it a back press or another removal of the screen.
  usePreventRemove(isFormInvalid(pingel), ({ data }) => generateAlert(pingel, () => navigation.dispatch(data.action)));
}

function isFormInvalid({ notify, timeslots, days, lines }: PingelState): boolean {
  // With notify off, empty choices hold nobody back. With it on, a single empty list is enough.
  return notify && [timeslots, days, lines].some((choice) => choice.length === 0);
}

function generateAlert({ timeslots, days, lines }: PingelState, onClose: () => void): void {
  const { title, message, cancel, close } = i18n.screens.pingel.warning;
  // A filled choice gives false, which the filter drops. If only days is empty, the alert shows
  // the intro and the day message on two lines.
  const missing = [
    timeslots.length === 0 && message.timeslot,
    days.length === 0 && message.day,
    lines.length === 0 && message.line,
  ].filter(Boolean);
  showAlert(title, [message.intro, ...missing].join('\n'), [
    { text: cancel, style: 'cancel' },
    { text: close, style: 'destructive', onPress: onClose },
  ]);
}
