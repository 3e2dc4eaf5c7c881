/*
 * Frames the balance checker view as a dashboard widget, with a translated title and a settings
 * button that opens the OV chip card settings.
 */
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { i18n } from '@/localisation/v2/i18n';
import { OVBalanceCheckerWidgetView } from '../public/balance/OVBalanceCheckerWidgetView';
import { WidgetBase } from './WidgetBase';

export function OVBalanceCheckerWidget() {
  const navigator = useAppNavigator();
  return (
    <WidgetBase
      widgetName={i18n.planner.widgets.saldochecker.title}
      onSettingsPress={() => navigator.navigateToOVChipCardSettings()}
    >
      <OVBalanceCheckerWidgetView />
    </WidgetBase>
  );
}
