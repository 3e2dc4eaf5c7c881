/*
 * Draws the names of a route's two ends with something between them: a button to turn the route
 * round when its props are given, otherwise a plain illustration. With a press handler, a
 * transparent layer over the whole header catches the presses, while the button stays above it.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/design-system/buttons/IconButton';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { RouteIllustrationHorizontal } from './RouteIllustrationHorizontal';
import { routeNamesLayout } from './routeNamesLayout';

/** In letters: a longer one would break in half a phone's width. */
const longestLargeWord = 16;

interface InvertButtonProps {
  onInvertPress: () => void;
  onRetryPress: () => void;
  isLoading: boolean;
  isError: boolean;
}

interface Props {
  departureName: string;
  arrivalName: string;
  /** With these the traveller can turn the route round. */
  invertButtonProps?: InvertButtonProps;
  /** A press anywhere beside that button. */
  onPress?: () => void;
}

export function JourneyDetailsRouteHeader({ departureName, arrivalName, invertButtonProps, onPress }: Props) {
  const layout = routeNamesLayout();
  // Names can wrap at spaces and hyphens, so only the parts between them count. "Amsterdam
  // Centraal" has parts of 9 and 8 letters and stays large; a single part of 17 letters makes both
  // names small, so that they keep matching.
  const hasLongWord = `${departureName} ${arrivalName}`.split(/[\s-]/).some((word) => word.length > longestLargeWord);
  const variant = hasLongWord ? 'labelBold' : 'paragraphBold';
  return (
    <View style={layout.route}>
      <Text variant={variant} style={layout.departure}>
        {departureName}
      </Text>
      {invertButtonProps ? <InvertButton {...invertButtonProps} /> : <RouteIllustrationHorizontal />}
      <Text variant={variant} style={layout.arrival}>
        {arrivalName}
      </Text>
      {onPress && (
        <Pressable
          onPress={onPress}
          accessibilityLabel={`${departureName} - ${arrivalName}`}
          style={StyleSheet.absoluteFill}
          testID="header-button"
        />
      )}
    </View>
  );
}

/**
 * One button with two tasks. After an error its icon, label and handler change together, so that
 * it retries and does not invert.
 */
function InvertButton({ onInvertPress, onRetryPress, isLoading, isError }: InvertButtonProps) {
  const { refreshButton, swapButton } = i18n.planner.journey.journeyRouteHeader;
  return (
    <IconButton
      size="small"
      variant="secondaryInverse"
      icon={isError ? Icons.refresh : Icons.switch}
      isLoading={isLoading}
      accessibilityLabel={(isError ? refreshButton : swapButton).accessibilityLabel}
      onPress={isError ? onRetryPress : onInvertPress}
      style={styles.invert}
      testID="invert-button"
    />
  );
}

/**
 * The press layer is drawn after the button and covers the header; without the zIndex it would
 * take the button's presses.
 */
const styles = StyleSheet.create({
  invert: { zIndex: 1, transform: [{ rotate: '90deg' }], backgroundColor: Colors.clearBlue },
});
