import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { BoxCenteredIcon } from '@/design-system/icons/BoxCenteredIcon';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { ScoreIcon, type ScoreIconProps } from '@/design-system/icons/ScoreIcon';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { Text } from '@/design-system/typography/Text';

export interface BubbleProps {
  icon: IconComponent;
  bubbleColor: ColorValue;
  /** Of icon and texts; white when absent. */
  contentColor?: ColorValue;
  text?: string;
  description?: string;
  iconStyle?: StyleProp<ViewStyle>;
  accessibilityRatingValue?: ScoreIconProps['score'];
}

/** Larger bubbles would hide the map and each other. */
const largestFontScale = 1.2;

/** The picture of a bubble marker; the tip of its pointer is the middle of its lower edge. */
export function Bubble(props: BubbleProps) {
  const {
    icon,
    bubbleColor,
    contentColor = Colors.white,
    text,
    description,
    iconStyle,
    accessibilityRatingValue,
  } = props;
  return (
    <View style={styles.column}>
      {accessibilityRatingValue !== undefined && (
        <View style={styles.rating}>
          <ScoreIcon score={accessibilityRatingValue} />
        </View>
      )}
      <View style={[styles.bubble, { backgroundColor: bubbleColor }]}>
        <BoxCenteredIcon icon={icon} fill={contentColor} style={[iconSizeStyles.normal, iconStyle]} />
        {!!(text || description) && (
          <View style={styles.texts}>
            {!!text && (
              <Text variant="labelBold" color={contentColor} maxFontSizeMultiplier={largestFontScale}>
                {text}
              </Text>
            )}
            {!!description && (
              <Text variant="label" color={contentColor} maxFontSizeMultiplier={largestFontScale}>
                {description}
              </Text>
            )}
          </View>
        )}
      </View>
      <View style={[styles.pointer, { borderTopColor: bubbleColor }]} />
    </View>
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
  texts: { maxWidth: 260, paddingRight: 4 },
  // Of a box without content only the upper border remains, as a triangle: cheaper to draw in hundreds than a picture.
  pointer: {
    width: 16,
    height: 16,
    marginTop: -1,
    alignSelf: 'center',
    borderTopWidth: 16,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderColor: Colors.transparent,
  },
});
