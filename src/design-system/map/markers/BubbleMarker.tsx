import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { Coordinate } from '@/app/travel-information/location';
import { Colors } from '@/design-system/colors/Colors';
import { BoxCenteredIcon } from '@/design-system/icons/BoxCenteredIcon';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { ScoreIcon, type ScoreIconProps } from '@/design-system/icons/ScoreIcon';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { Text } from '@/design-system/typography/Text';
import { MapMarker } from './MapMarker';

export interface BubbleMarkerProps {
  coordinate: Coordinate;
  icon: IconComponent;
  bubbleColor: ColorValue;
  text?: string;
  description?: string;
  iconStyle?: StyleProp<ViewStyle>;
  accessibilityRatingValue?: ScoreIconProps['score'];
  zIndex?: number;
  /** Whether it may join its neighbours in a cluster; true when absent. */
  cluster?: boolean;
  onPress?(): void;
  testID?: string;
}

/** A stop, a service point or a shared vehicle: a bubble whose pointer stands on the place. */
export function BubbleMarker(props: BubbleMarkerProps) {
  const { icon, bubbleColor, text, description, iconStyle, accessibilityRatingValue: rating, ...marker } = props;
  return (
    <MapMarker anchor={{ x: 0.5, y: 1 }} centerOffset={{ x: 0, y: -22 }} {...marker}>
      <View style={styles.column}>
        {rating !== undefined && (
          <View style={styles.rating}>
            <ScoreIcon score={rating} />
          </View>
        )}
        <View style={[styles.bubble, { backgroundColor: bubbleColor }]}>
          <BoxCenteredIcon icon={icon} fill={Colors.white} style={[iconSizeStyles.normal, iconStyle]} />
          {!!(text || description) && (
            <View style={styles.texts}>
              {!!text && (
                <Text variant="labelBold" color={Colors.white}>
                  {text}
                </Text>
              )}
              {!!description && (
                <Text variant="label" color={Colors.white}>
                  {description}
                </Text>
              )}
            </View>
          )}
        </View>
        <Svg viewBox="0 0 16 16" style={styles.pointer}>
          <Path d="M1 0h14L9.2 14a1.4 1.4 0 0 1-2.4 0Z" fill={bubbleColor} />
          <Path d="M15 0 9.2 14a1.4 1.4 0 0 1-2.4 0L1 0" fill="none" stroke={edgeColor} />
        </Svg>
      </View>
    </MapMarker>
  );
}

// Tells bubbles apart where they overlap.
const edgeColor = '#FFFFFFB3';

const styles = StyleSheet.create({
  column: { paddingTop: 10, paddingHorizontal: 10, overflow: 'visible', zIndex: 1 },
  rating: { position: 'absolute', top: 0, left: 0, zIndex: 2 },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 42,
    padding: 3,
    borderWidth: 1,
    borderColor: edgeColor,
    borderRadius: 8,
  },
  texts: { paddingRight: 4 },
  pointer: { width: 16, height: 16, marginTop: -1, alignSelf: 'center' },
});
