/*
 * Builds the main menu from a greeting and groups of rows. Each group is a component that makes
 * its own rows, with a label, an icon and what opens on a press, and hands them to MenuRows. Two
 * hidden modes change what is shown: developer mode adds a group and the news row, and test mode
 * marks the service heading. Both are reached by tapping a group's heading.
 */
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useIsDeveloperMode, useTapToEnableDeveloperMode } from '@/app/settings/developerMode';
import { Icons } from '@/design-system/icons/Icons';
import { i18n } from '@/localisation/v2/i18n';
import { type MenuRow, MenuRows } from '../MenuRows';
import { TrevvoStatus } from '../public/trevvo/TrevvoStatus';
import { NewHighlight } from './NewHighlight';
import { PersonalizedMenuHeader } from './PersonalizedMenuHeader';
import { useIsTestMode, useTapToEnableTestMode } from './testMode';
import { WaitGroup } from './WaitGroup';

export function MoreMenu() {
  const isDeveloperMode = useIsDeveloperMode();
  return (
    <>
      <PersonalizedMenuHeader />
      {isDeveloperMode && <DeveloperGroup />}
      <PersonalGroup />
      <TravelInformationGroup />
      <ServiceGroup />
      <WaitGroup />
    </>
  );
}

/**
 * A component of its own, so its hooks run only while developer mode is on. Its texts are fixed
 * English and don't follow the app's language.
 */
function DeveloperGroup() {
  const { menu } = useAppNavigator();
  // biome-ignore format: one row a line
  const rows: MenuRow[] = [
    { label: 'Developer menu', icon: Icons.user, open: () => menu.navigateToDeveloperMenu() },
    { label: 'Smart alerts', icon: Icons.bell, extraItem: <TrevvoStatus />, open: () => menu.voveVuda.navigateToTrevvoSettings() },
  ];
  return <MenuRows heading="Developer options" rows={rows} />;
}

function PersonalGroup() {
  const { menu } = useAppNavigator();
  const texts = i18n.menu.more;
  // biome-ignore format: one row a line
  const rows: MenuRow[] = [
    { label: texts.mijnVeluno.text, icon: Icons.user, open: () => menu.mijnVeluno.navigateTo() },
    { label: texts.preferences.text, icon: Icons.gear, open: () => menu.navigateToPreferences() },
  ];
  return <MenuRows rows={rows} />;
}

function TravelInformationGroup() {
  const { menu } = useAppNavigator();
  // The travel heading doubles as the hidden switch for developer mode: each press on it is passed
  // to this counter. The service heading has another counter, so taps on one don't count for the
  // other.
  const countTap = useTapToEnableDeveloperMode();
  const texts = i18n.menu.more;
  // biome-ignore format: one row a line
  const rows: MenuRow[] = [
    { label: texts.disruptions.text, icon: Icons.warningTriangle, open: () => menu.navigateToDisruptions() },
    { label: texts.travelAdvices.text, icon: Icons.travelRoute, open: () => menu.navigateToTravelAdvices() },
    { label: texts.travelWithOVpay.text, icon: Icons.ovpayCard, extraItem: <NewHighlight />, open: () => menu.navigateToMyBearers() },
  ];
  return <MenuRows heading={texts.headings.travelInformation.text} onHeadingPress={countTap} rows={rows} />;
}

function ServiceGroup() {
  const { menu } = useAppNavigator();
  const isDeveloperMode = useIsDeveloperMode();
  // The fourth tap on the service heading toggles the test mode in the settings, and the heading
  // then changes because it reads the same setting.
  const countTap = useTapToEnableTestMode();
  const texts = i18n.menu.more;
  // The hook is the condition itself and so runs on every render; putting it behind another
  // condition would break the order of hooks. A heading "Service" would become "Service (test
  // mode)", in English whatever the language is.
  const heading = texts.headings.service.text + (useIsTestMode() ? ' (test mode)' : '');
  // biome-ignore format: one row a line
  const rows: MenuRow[] = [
    { label: texts.floorPlans.text, icon: Icons.map, open: () => menu.navigateToFloorPlans() },
    { label: texts.customerService.text, icon: Icons.headset, open: () => menu.navigateToCustomerSupport() },
    { label: texts.news, icon: Icons.newspaper, open: () => menu.navigateToNews(), isHidden: !isDeveloperMode },
  ];
  // The news row is in the list for everyone and is marked hidden outside developer mode, so the
  // mode needs no second list.
  return <MenuRows heading={heading} onHeadingPress={countTap} rows={rows} />;
}
