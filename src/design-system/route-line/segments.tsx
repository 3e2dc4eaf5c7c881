import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors/Colors';
import { type GradientLineProps, HorizontalLine, type LineProps, VerticalGradientLine, VerticalLine } from './lines';
import { RouteCircle, type RouteCircleProps, type RouteCircleSize } from './RouteCircle';
import { RouteTransportTypeCircle } from './RouteTransportTypeCircle';

/** Segments are laid in a column whose items are centred; those of consecutive rows join into one line. */

const lineWidth = 3;

type SegmentLineProps = Partial<LineProps> & Partial<Pick<GradientLineProps, 'gradientColor' | 'gradientOrientation'>>;

interface RouteCircleSegmentProps {
  beforeLineProps?: SegmentLineProps;
  circleProps?: Partial<RouteCircleProps>;
  afterLineProps?: SegmentLineProps;
  /** Draws the vehicle that is here in place of the plain circle. */
  transportType?: string;
}

function RouteCircleSegment({ beforeLineProps, circleProps, afterLineProps, transportType }: RouteCircleSegmentProps) {
  const circleColor = circleProps?.color ?? Colors.royalBlue;
  return (
    <>
      <LineOrSpace line={beforeLineProps} />
      {transportType ? (
        <RouteTransportTypeCircle color={circleColor} transportType={transportType} />
      ) : (
        <RouteCircle size="large" {...circleProps} color={circleColor} />
      )}
      <LineOrSpace line={afterLineProps} />
    </>
  );
}

/** An empty side grows like a line, so that the circle stays in the middle of its row. */
function LineOrSpace({ line }: { line?: SegmentLineProps }) {
  if (!line) return <View style={styles.space} />;
  const { gradientColor, gradientOrientation, ...rest } = line;
  const lineProps = { width: lineWidth, ...rest, color: rest.color ?? Colors.royalBlue };
  return gradientColor ? (
    <VerticalGradientLine {...lineProps} gradientColor={gradientColor} gradientOrientation={gradientOrientation} />
  ) : (
    <VerticalLine {...lineProps} />
  );
}

interface EndCircleProps {
  circleColor?: string;
  circleSize?: RouteCircleSize;
  transportType?: string;
}

export function RouteCircleStartSegment({
  circleColor = Colors.squidInk,
  afterLineColor = Colors.royalBlue,
  circleSize = 'large',
  transportType,
}: EndCircleProps & { afterLineColor?: string }) {
  return (
    <RouteCircleSegment
      circleProps={{ color: circleColor, size: circleSize }}
      afterLineProps={{ color: afterLineColor }}
      transportType={transportType}
    />
  );
}

interface RouteCircleMiddleSegmentProps {
  beforeLineColor?: string;
  beforeLineGradientColor?: string;
  circleColor?: string;
  afterLineColor?: string;
  transportType?: string;
}

export function RouteCircleMiddleSegment({
  beforeLineColor = Colors.royalBlue,
  beforeLineGradientColor,
  circleColor = Colors.royalBlue,
  afterLineColor = Colors.royalBlue,
  transportType,
}: RouteCircleMiddleSegmentProps) {
  return (
    <RouteCircleSegment
      beforeLineProps={{ color: beforeLineColor, gradientColor: beforeLineGradientColor }}
      circleProps={{ color: circleColor, size: 'normal' }}
      afterLineProps={{ color: afterLineColor }}
      transportType={transportType}
    />
  );
}

export function RouteCircleEndSegment({
  beforeLineColor = Colors.royalBlue,
  circleColor = Colors.squidInk,
  circleSize = 'large',
  transportType,
}: EndCircleProps & { beforeLineColor?: string }) {
  return (
    <RouteCircleSegment
      beforeLineProps={{ color: beforeLineColor }}
      circleProps={{ color: circleColor, size: circleSize }}
      transportType={transportType}
    />
  );
}

export function LineSegment({ lineColor = Colors.royalBlue }: { lineColor?: string }) {
  return <VerticalLine color={lineColor} width={lineWidth} />;
}

/** A line broken off by two crossbars. */
export function CancelledLineSegment({ lineColor = Colors.warningRed }: { lineColor?: string }) {
  return (
    <>
      <LineSegment lineColor={lineColor} />
      <View style={styles.crossbars}>
        <HorizontalLine color={lineColor} width={lineWidth} style={styles.crossbar} />
        <View style={styles.gap} />
        <HorizontalLine color={lineColor} width={lineWidth} style={styles.crossbar} />
      </View>
      <LineSegment lineColor={lineColor} />
    </>
  );
}

const styles = StyleSheet.create({
  space: { flexGrow: 1, flexShrink: 1 },
  crossbars: { width: 8 },
  crossbar: { flexGrow: 0 },
  gap: { height: 16 },
});
