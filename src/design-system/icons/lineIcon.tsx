import type { LucideIconNode } from 'lucide-react-native';
import type { ElementType } from 'react';
import { type ColorValue, StyleSheet } from 'react-native';
import { Circle, Ellipse, Line, Path, Polygon, Polyline, Rect, Svg } from 'react-native-svg';
import { Colors } from '../colors/Colors';
import type { IconComponent, IconProps } from './IconComponent';

/** One shape on a ground of 24 by 24. `fill: 'currentColor'` fills it with the icon's colour. */
export type IconShape = LucideIconNode;

export interface Drawing {
  node: IconShape[];
}

/**
 * An icon drawn in lines of one width, in the colour that its user asks for. The drawing is fetched when the icon is
 * first shown, so that a table of icons doesn't run the files of them all.
 */
export function lineIcon(drawing: () => Drawing, ownColor: ColorValue = Colors.squidInk): IconComponent {
  return ({ fill, ...rest }) => <LineDrawing shapes={drawing().node} color={fill || ownColor} {...rest} />;
}

const shapeComponents: Record<string, ElementType> = {
  path: Path,
  circle: Circle,
  ellipse: Ellipse,
  rect: Rect,
  line: Line,
  polyline: Polyline,
  polygon: Polygon,
};

interface LineDrawingProps extends Omit<IconProps, 'fill'> {
  shapes: IconShape[];
  color: ColorValue;
}

function LineDrawing({ shapes, color, style, testID }: LineDrawingProps) {
  return (
    <Svg
      viewBox="0 0 24 24"
      fill="none"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={StyleSheet.flatten([styles.icon, style])}
      testID={testID}
    >
      {shapes.map(([tag, { key, ...attributes }], index) => {
        const Shape = shapeComponents[tag]!;
        const filled = attributes.fill === 'currentColor' && { fill: color };
        return <Shape key={index} {...attributes} {...filled} />;
      })}
    </Svg>
  );
}

const styles = StyleSheet.create({
  icon: { width: 24, height: 24, flexShrink: 0 },
});
