/*
 * Draws the content of the sheet for a loaded stop: the lines that leave from it, its
 * accessibility, and a tab selector with the active tab below. Stop and lines come in as props,
 * while the active tab lives in the shared context, because the map depends on it too. A press in
 * the selector changes that context, and both the sheet and the map follow.
 */
import { StyleSheet, View } from 'react-native';
import { TabSelector } from '@/design-system/buttons/TabSelector';
import { OperatorLinesLabel } from '@/design-system/cards/OperatorLinesLabel';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { SidewaysScrollView } from '@/platform/scroll/SidewaysScrollView';
import { useIsStopwiseEnabled } from '../public/stopwise/profile/stopwiseSettings';
import { AccessibilityInfoSection } from './AccessibilityInfoSection';
import { TabId, useStopDetails } from './StopDetailsContext';
import { AccessibilityTab } from './tabs/AccessibilityTab';
import { NearbyLocationsTab } from './tabs/NearbyLocationsTab';
import { NextDeparturesTab } from './tabs/NextDeparturesTab';
import type { StopDetailsData } from './useStopDetailsQuery';

/**
 * Rendered only with loaded data, but inside a StopDetailsProvider, as useStopDetails throws
 * without one. The section of lines is left out, title included, when the stop has none. Each
 * group's key joins transport type and operator, the two things the lines are grouped by, so 'Bus'
 * and 'Ferry' groups of one operator stay apart. The Accessibility entry is undefined while
 * Stopwise is off; the provider then never reports that tab as active, so the selector and the
 * content agree. Only the active tab is mounted, so the queries of the others are not used until
 * they are chosen.
 */
export function StopDetailsView({ stop, lines }: StopDetailsData) {
  const { activeTab, setActiveTab } = useStopDetails();
  const isStopwiseEnabled = useIsStopwiseEnabled();
  const { departingLines, about, tabs } = i18n.departures.stopDetails;
  return (
    <View style={styles.view} testID="stop-details-view">
      {lines.length > 0 && (
        <View style={styles.section}>
          <SectionTitle text={departingLines.text} />
          {/* One row, however many lines there are: one opens a stop for its departures, which stand below. */}
          <SidewaysScrollView isTextOnly contentContainerStyle={styles.lineGroups}>
            {lines.map((group) => (
              <OperatorLinesLabel
                key={`${group.transportType}-${group.operatorCode}`}
                {...group}
                style={styles.lines}
                lineNameBoxStyle={styles.lineName}
              />
            ))}
          </SidewaysScrollView>
        </View>
      )}
      <View style={styles.section}>
        <SectionTitle text={about.text} />
        <View style={styles.padded}>
          <AccessibilityInfoSection
            isWheelchairAccessible={stop.isWheelchairAccessible}
            isVisuallyAccessible={stop.isVisuallyAccessible}
          />
        </View>
      </View>
      <TabSelector
        tabs={[
          { id: TabId.Departures, label: tabs.departures.text },
          { id: TabId.Nearby, label: tabs.nearby.text },
          isStopwiseEnabled ? { id: TabId.Accessibility, label: tabs.stopwise.text } : undefined,
        ]}
        selected={activeTab}
        onTabPress={setActiveTab}
      />
      <View style={styles.padded}>
        {activeTab === TabId.Departures && <NextDeparturesTab />}
        {activeTab === TabId.Nearby && <NearbyLocationsTab stopCoordinate={stop.coordinate} />}
        {activeTab === TabId.Accessibility && <AccessibilityTab />}
      </View>
    </View>
  );
}

/**
 * Brings its own side padding, because the sections have none: that lets the row of lines scroll
 * to the edges of the sheet.
 */
function SectionTitle({ text }: { text: string }) {
  return (
    <Text variant="labelBold" accessibilityRole="header" style={styles.padded}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  view: {
    gap: styleConsts.spacing8,
    paddingBottom: styleConsts.screenBottomPadding,
  },
  section: { gap: styleConsts.spacing4 },
  padded: { paddingHorizontal: styleConsts.spacing16 },
  lineGroups: { gap: styleConsts.spacing4, paddingHorizontal: styleConsts.spacing16 },
  lines: { backgroundColor: Colors.white },
  lineName: { backgroundColor: Colors.heavenBlue },
});
