import { StyleSheet, View } from 'react-native';
import { sayTime } from '@/app/formatting/spokenTimes';
import { Colors } from '@/design-system/colors/Colors';
import {
  LineSegment,
  RouteCircleEndSegment,
  RouteCircleMiddleSegment,
  RouteCircleStartSegment,
} from '@/design-system/route-line/segments';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { SpokenView } from '@/platform/spoken-view/SpokenView';
import { getPlatformString } from '../legs/describeLeg';
import type { LegEnd, LegProps } from '../legs/mapToLegProps';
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
  const platform = leg.isCancelled ? undefined : getPlatformText(leg, end);
  const spoken = [isAccented && i18n.general[type], end.displayName, sayLegTime(leg, end), platform];
  return (
    <SpokenView text={spoken.filter(Boolean).join(', ')}>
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
            {platform ? (
              <Text
                variant={end.isPlatformChanged ? 'labelBold' : 'label'}
                lineHeight={18}
                color={end.isPlatformChanged ? Colors.warningRed : Colors.squidInk}
                style={flexStyles.shrink1}
              >
                {platform}
              </Text>
            ) : null}
          </View>
        }
      />
    </SpokenView>
  );
}

function getPlatformText({ transportType }: LegProps, { platform, isPlatformChanged }: LegEnd): string | undefined {
  if (!platform) return undefined;
  const text = `${getPlatformString(transportType)} ${platform}`;
  return isPlatformChanged ? `${text}, ${i18n.planner.platform.changed}` : text;
}

function sayLegTime({ isCancelled }: LegProps, { plannedTime, realTime }: LegEnd): string | undefined {
  if (!plannedTime) return undefined;
  return sayTime(plannedTime, isCancelled ? undefined : realTime);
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
  // Phones crush the only child that both grows and shrinks instead of wrapping; so the platform shrinks too.
  place: { flexGrow: 1, flexShrink: 1 },
  struck: { textDecorationLine: 'line-through' },
});
