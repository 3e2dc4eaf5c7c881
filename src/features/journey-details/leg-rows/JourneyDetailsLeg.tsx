import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { TransportTypeIcon } from '@/design-system/icons/TransportTypeIcon';
import { CancelledLineSegment, LineSegment } from '@/design-system/route-line/segments';
import { styleConsts } from '@/design-system/style/styleConsts';
import type { LegProps } from '../legs/mapToLegProps';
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
  return (
    <View style={{ backgroundColor: leg.isOdd ? Colors.clearBlue : Colors.white }} testID={`leg-${leg.id}`}>
      <JourneyDetailsLegLocationRow leg={leg} type="departure" />
      <JourneyDetailsLegRowTemplate
        timeColumn={leg.specialAction === 'None' && <LegIcon leg={leg} />}
        routeIllustrationColumn={leg.isCancelled ? <CancelledLineSegment /> : <LineSegment />}
        detailsColumn={
          <View style={styles.details}>
            <JourneyDetailsLegDetails leg={leg} />
            {link}
          </View>
        }
      />
      {!leg.isCancelled && <JourneyDetailsLegDisruption leg={leg} />}
      <JourneyDetailsLegLocationRow leg={leg} type="arrival" />
    </View>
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
  icon: { width: 28, height: 28 },
});
