/*
 * Shows one found stop as a card that opens the stop's details when pressed. The name and other
 * stop data go to the shared header, with a label for each group of lines beneath it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Card } from '@/design-system/cards/Card';
import { OperatorLinesLabel } from '@/design-system/cards/OperatorLinesLabel';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { styleConsts } from '@/design-system/style/styleConsts';
import { StopCardHeader } from '../public/stops/StopCardHeader';
import type { StopWithOperatorsProps } from './searchResult';

interface Props extends StopWithOperatorsProps {
  style?: StyleProp<ViewStyle>;
}

/**
 * What remains in `stop` after the named props is passed to StopCardHeader as a whole, so a field
 * added to the props ends up there too.
 */
export function StopWithOperatorsCard({ stopCode, operatorLinesLabels, style, ...stop }: Props) {
  const navigator = useAppNavigator();
  // The card has no padding of its own; the pressable inside carries it, so that the edges react
  // to touch as well. Labels are keyed by transport type and operator, a pair that may occur once
  // per stop.
  return (
    <Card padding={0} style={style}>
      <PressableWithOnPressedStyle
        onPress={() => navigator.navigateToStopDetailsScreen(stopCode)}
        onPressedStyle={styles.pressed}
        style={styles.content}
        testID="searched-stop"
      >
        <StopCardHeader {...stop} />
        <View style={styles.labels}>
          {operatorLinesLabels.map((label) => (
            <OperatorLinesLabel key={`${label.transportType}-${label.operatorCode}`} {...label} style={styles.label} />
          ))}
        </View>
      </PressableWithOnPressedStyle>
    </Card>
  );
}

/**
 * The labels are as wide as their content, so maxWidth is what holds a long one within the card.
 */
const styles = StyleSheet.create({
  content: { padding: styleConsts.spacing12, gap: styleConsts.spacing8 },
  pressed: { opacity: 0.6 },
  labels: { alignItems: 'flex-start', gap: styleConsts.spacing4 },
  label: { maxWidth: '100%' },
});
