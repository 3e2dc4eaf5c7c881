import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { TransportTypeIcon } from '@/design-system/icons/TransportTypeIcon';
import { Pressable } from '@/design-system/pressable/Pressable';
import { CancelledLineSegment, LineSegment } from '@/design-system/route-line/segments';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import type { LegProps } from '../legs/mapToLegProps';
import { JourneyDetailsLegNextOpportunity } from '../next-opportunity/JourneyDetailsLegNextOpportunity';
import { JourneyDetailsLegDetails } from './JourneyDetailsLegDetails';
import { JourneyDetailsLegDisruption } from './JourneyDetailsLegDisruption';
import { JourneyDetailsLegLocationRow } from './JourneyDetailsLegLocationRow';
import { JourneyDetailsLegRowTemplate } from './JourneyDetailsLegRowTemplate';

interface Props {
  leg: LegProps;
  /** Stands under the leg's details. */
  link?: ReactNode;
}

export function JourneyDetailsLeg({ leg, link }: Props) {
  const navigator = useAppNavigator();
  const open = () => navigator.navigateToJourneyLeg(leg.id);
  return (
    // The block holds buttons of its own, so for keyboard and screen reader its details are the way in.
    <Pressable
      onPress={open}
      accessible={false}
      accessibilityRole="none"
      tabIndex={-1}
      style={{ backgroundColor: leg.isOdd ? Colors.clearBlue : Colors.white }}
      testID={`leg-${leg.id}`}
    >
      <JourneyDetailsLegLocationRow leg={leg} type="departure" />
      <JourneyDetailsLegNextOpportunity leg={leg} />
      <JourneyDetailsLegRowTemplate
        timeColumn={leg.specialAction === 'None' && <LegIcon leg={leg} />}
        routeIllustrationColumn={leg.isCancelled ? <CancelledLineSegment /> : <LineSegment />}
        detailsColumn={
          <View style={styles.details}>
            <Pressable onPress={open} style={styles.wayIn}>
              <JourneyDetailsLegDetails leg={leg} />
              <Icons.chevronRight fill={Colors.squidInk} style={iconSizeStyles.small} />
            </Pressable>
            {link}
          </View>
        }
      />
      {!leg.isCancelled && <JourneyDetailsLegDisruption leg={leg} />}
      <JourneyDetailsLegLocationRow leg={leg} type="arrival" />
    </Pressable>
  );
}

function LegIcon({ leg }: { leg: LegProps }) {
  return (
    <Card backgroundColor={leg.isOdd ? Colors.white : Colors.clearBlue}>
      <TransportTypeIcon
        transportType={leg.transportType}
        fill={leg.isCancelled ? Colors.warningRed : Colors.squidInk}
        style={styles.icon}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  details: { paddingRight: styleConsts.spacing12, paddingVertical: styleConsts.spacing12 },
  wayIn: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: styleConsts.spacing8 },
  icon: { width: 28, height: 28 },
});
