/*
 * Draws the Trevvo band on the dashboard: a card with the on or off status and, when needed, a
 * single warning. Pressing the card opens the Trevvo settings. The switches and the outcome of the
 * prerequisite check both come from `voveVudaStore`. Nothing here starts a check, so the card
 * shows the result of one started elsewhere.
 */
import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { WarningCard } from '@/design-system/cards/WarningCard';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { TrevvoStatus } from './TrevvoStatus';
import { usePrerequisites, warningsOf } from './usePrerequisites';
import { voveVudaStore } from './voveVudaStore';

export function DashboardTrevvoStatus() {
  const isShown = useAppSelector(useService(voveVudaStore).selectors.showOnDashboard);
  // The padding and the background belong to the band, so stopping here leaves no empty strip on
  // the dashboard.
  if (!isShown) return null;
  return (
    <View style={styles.band}>
      <TrevvoWidget />
    </View>
  );
}

function TrevvoWidget() {
  const { menu } = useAppNavigator();
  return (
    <PressableWithOnPressedStyle
      onPress={() => menu.voveVuda.navigateToTrevvoSettings()}
      onPressedColor={Colors.grey}
      style={styles.card}
      testID="trevvo-widget-card"
    >
      <View style={[flexStyles.row, flexStyles.alignCenter, flexStyles.gap8]}>
        <Text variant="paragraphBold" style={flexStyles.flex1}>
          {i18n.voveVuda.widget.label}
        </Text>
        <TrevvoStatus />
        <Icons.chevronRight fill={Colors.squidInk} style={iconSizeStyles.small} />
      </View>
      <TrevvoWarningSummary />
    </PressableWithOnPressedStyle>
  );
}

/**
 * Sums up the check in one line, however many prerequisites are unmet.
 */
function TrevvoWarningSummary() {
  const prerequisites = usePrerequisites();
  const { isRefreshingPrerequisites, hasErrorRefreshingPrerequisites: hasFailed } = prerequisites;
  // During a check nothing is shown, not even a warning from the check before. After a check that
  // succeeded, four met prerequisites give 0 warnings and no card, while one unmet gives 1 and the
  // card appears. A failure shows a card whatever the stored answers say.
  if (isRefreshingPrerequisites || (!hasFailed && warningsOf(prerequisites).length === 0)) return null;
  // A failure takes precedence over missing prerequisites, as the stored answers then come from an
  // earlier check.
  const text = i18n.voveVuda.widget[hasFailed ? 'settingsCheckError' : 'settingsNotCompleteWarning'];
  return <WarningCard text={text} testID="warning-card-summary" />;
}

const { spacing12, spacing16, borderRadius8 } = styleConsts;

const styles = StyleSheet.create({
  band: { padding: spacing16, backgroundColor: Colors.heavenBlue },
  card: { padding: spacing12, borderRadius: borderRadius8, backgroundColor: Colors.white },
});
