/*
 * Shows the Trevvo switches, the warnings about them and the way to the dashboard login. Both
 * switches read their value from the voveVuda store and change it by dispatching, so the store
 * decides what they show. Switching Trevvo on takes a detour through the onboarding wizard, whose
 * status lives in this screen. The wizard's arrival at its last step is what finally dispatches
 * the change.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { SwitchRow } from '@/design-system/form/SwitchRow';
import { useEffectOnViewActive } from '@/design-system/hooks/useEffectOnViewActive';
import { Icons } from '@/design-system/icons/Icons';
import { Markdown } from '@/design-system/markdown/Markdown';
import { MenuButton } from '@/design-system/menu/MenuButton';
import { MenuButtonGroup } from '@/design-system/menu/MenuButtonGroup';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { voveVudaStore } from '../public/trevvo/voveVudaStore';
import { OnboardingWizardModal } from './OnboardingWizardModal';
import { TrevvoWarnings } from './TrevvoWarnings';
import type { OnboardingWizardStatus } from './wizardSteps';

export function TrevvoSettingsScreen() {
  const { actions, selectors } = useService(voveVudaStore);
  const isOn = useAppSelector(selectors.trevvoEnabled);
  const isOnDashboard = useAppSelector(selectors.showOnDashboard);
  const dispatch = useAppDispatch();
  const { menu } = useAppNavigator();
  // 'sleeping' keeps the wizard hidden at first. From 'welcome' on, the wizard itself moves the
  // status along through setStatus, and back to 'sleeping' when it closes.
  const [wizardStatus, setWizardStatus] = useState<OnboardingWizardStatus>('sleeping');
  // The permissions and the sign-in can change outside this screen, so they are checked anew when
  // the view becomes active and not just once on mounting.
  useEffectOnViewActive(() => dispatch(actions.refreshTrevvoPrerequisites()));
  const texts = i18n.voveVuda.settings;

  // Goes by the stored isOn and ignores the value that the switch reports. Off is immediate. On
  // merely opens the wizard: isOn stays false until onFinished dispatches setTrevvo(true), so a
  // traveller who closes it at 'permission.start' still has Trevvo off.
  function switchTrevvo() {
    if (isOn) dispatch(actions.toggleTrevvo());
    else setWizardStatus('welcome');
  }

  return (
    <ScrollViewScreen contentContainerStyle={menuStyles.contentContainer}>
      <Card padding={styleConsts.spacing16} style={styles.card}>
        <Markdown>{texts.topMessage}</Markdown>
        <SwitchRow
          icon={Icons.bell}
          label={texts.trevvo}
          value={isOn}
          onValueChange={switchTrevvo}
          color={Colors.deepOcean}
          testID="trevvo-setting"
        />
        <SwitchRow
          icon={Icons.filterCircles}
          label={texts.showOnDashboard}
          value={isOnDashboard}
          onValueChange={() => void dispatch(actions.toggleShowOnDashboard())}
          color={Colors.deepOcean}
          testID="show-on-dashboard-setting"
        />
        <TrevvoWarnings />
      </Card>
      <MenuButtonGroup heading={texts.privacyHeading}>
        <MenuButton
          iconLeft={Icons.lineWithLookingGlass}
          label={texts.locationAndData}
          onPress={() => menu.voveVuda.navigateToDashboardLogin()}
          testID="dashboard-button"
        />
      </MenuButtonGroup>
      <OnboardingWizardModal
        status={wizardStatus}
        setStatus={setWizardStatus}
        onFinished={() => dispatch(actions.setTrevvo(true))}
      />
    </ScrollViewScreen>
  );
}

/**
 * The content container is shared with other menu pages, so the card brings its own side margins.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: styleConsts.spacing16 },
});
