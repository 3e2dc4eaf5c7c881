import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import {
  LineSegment,
  RouteCircleEndSegment,
  RouteCircleMiddleSegment,
  RouteCircleStartSegment,
} from '@/design-system/route-line/segments';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { getPlatformString } from '../legs/describeLeg';
import type { LegProps } from '../legs/mapToLegProps';
import { JourneyDetailsLegRowTemplate } from './JourneyDetailsLegRowTemplate';
import { LegTime } from './LegTime';

interface Props {
  leg: LegProps;
  type: 'departure' | 'arrival';
}

/** Where a leg begins or ends. */
export function JourneyDetailsLegLocationRow({ leg, type }: Props) {
  const end = leg[type];
  const lineColor = leg.isCancelled ? Colors.warningRed : Colors.royalBlue;
  if (end.isHidden) {
    return (
      <JourneyDetailsLegRowTemplate
        routeIllustrationColumn={<LineSegment lineColor={lineColor} />}
        detailsColumn={<View style={styles.hidden} />}
      />
    );
  }
  const isAccented = type === 'departure' ? leg.isFirst : leg.isLast;
  return (
    <JourneyDetailsLegRowTemplate
      timeColumn={<LegTime end={end} isCancelled={leg.isCancelled} isAccented={isAccented} />}
      routeIllustrationColumn={<RouteIllustration type={type} isAccented={isAccented} color={lineColor} />}
      detailsColumn={
        <View style={styles.details}>
          <View style={styles.place}>
            {isAccented && (
              <Text variant="paragraphBold" lineHeight={18} color={lineColor}>
                {i18n.general[type]}
              </Text>
            )}
            <Text
              variant={isAccented ? 'heading4' : 'paragraphBold'}
              numberOfLines={3}
              color={leg.isCancelled ? Colors.warningRed : Colors.squidInk}
              style={leg.isCancelled && styles.struck}
            >
              {end.displayName}
            </Text>
          </View>
          {!leg.isCancelled && end.platform ? (
            <Text
              variant={end.isPlatformChanged ? 'labelBold' : 'label'}
              lineHeight={18}
              color={end.isPlatformChanged ? Colors.warningRed : Colors.squidInk}
            >
              {getPlatformString(leg.transportType)} {end.platform}
            </Text>
          ) : null}
        </View>
      }
    />
  );
}

function RouteIllustration({ type, isAccented, color }: { type: Props['type']; isAccented: boolean; color: string }) {
  if (!isAccented)
    return <RouteCircleMiddleSegment beforeLineColor={color} circleColor={color} afterLineColor={color} />;
  return type === 'departure' ? (
    <RouteCircleStartSegment circleColor={color} afterLineColor={color} />
  ) : (
    <RouteCircleEndSegment beforeLineColor={color} circleColor={color} />
  );
}

const styles = StyleSheet.create({
  hidden: { height: 12 },
  details: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: styleConsts.spacing8,
    paddingRight: styleConsts.spacing12,
    paddingVertical: styleConsts.spacing8,
  },
  place: { flexGrow: 1, flexShrink: 1 },
  struck: { textDecorationLine: 'line-through' },
});
