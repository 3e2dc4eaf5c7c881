/*
 * Shows the way to the magazine in the menu, in one of two forms. A remote flag decides whether
 * there is anything at all, and useWaitCta then chooses between the big offer and a plain menu
 * row. The plain row opens the web view and reports that to analytics.
 */
import { StyleSheet } from 'react-native';
import { AnalyticsService } from '@/app/analytics/AnalyticsService';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { Icons } from '@/design-system/icons/Icons';
import { MenuButton } from '@/design-system/menu/MenuButton';
import { MenuButtonGroup } from '@/design-system/menu/MenuButtonGroup';
import { styleConsts } from '@/design-system/style/styleConsts';
import { BigWaitCta } from '@/features/wait/public/BigWaitCta';
import { useWaitCta } from '@/features/wait/public/useWaitCta';
import { useWaitWebviewToggleQuery } from '@/features/wait/public/useWaitWebviewToggleQuery';
import { i18n } from '@/localisation/v2/i18n';

/** The offer of magazine articles, and a plain row once that has ended. */
export function WaitGroup() {
  const { data: flag } = useWaitWebviewToggleQuery();
  const { showCta } = useWaitCta();
  const { menu } = useAppNavigator();
  const analytics = useService(AnalyticsService);
  // Covers a flag that is off as well as one still loading or failed without earlier data, so the
  // group never flashes up before the answer is known. The hooks above have to run first on every
  // render.
  if (!flag?.active) return null;

  // Used by the plain row only; the big offer gets no handler from here, so a change to this one
  // doesn't reach it.
  const open = () => {
    menu.navigateToWaitWebview();
    analytics.report('Action/OpenWaitFromMenu', { event: { category: 'Wait', action: 'OpenWait' } });
  };
  return (
    <MenuButtonGroup>
      {showCta ? (
        <BigWaitCta style={styles.offer} />
      ) : (
        <MenuButton label={i18n.wait.cta.menu} iconLeft={Icons.magazine} onPress={open} testID="menu-button-wait" />
      )}
    </MenuButtonGroup>
  );
}

const styles = StyleSheet.create({
  offer: { marginHorizontal: styleConsts.spacing16 },
});
