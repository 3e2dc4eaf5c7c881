/*
 * Shows a stop as a card with its next departures below a pressable header. The controller runs
 * the query and hooks it up to pull-to-refresh, then hands the whole query result to the card,
 * which only draws. Pressing the header opens the stop's details; the departures lie outside that
 * touch area.
 */
import { useId } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { useRefresh } from '@/design-system/hooks/useRefresh';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { NextDepartures } from '../next-departures/NextDepartures';
import { type NextDeparturesQuery, useNextDeparturesQuery } from '../next-departures/nextDepartureQueries';
import { StopCardHeader } from './StopCardHeader';
import type { StopControllerProps } from './StopControllerProps';

interface ControllerProps extends StopControllerProps {
  style?: StyleProp<ViewStyle>;
}

const departuresOnCard = 3;

export function StopWithNextDeparturesCardController(props: ControllerProps) {
  // The query takes a list of codes, so the single stop is wrapped in one.
  const nextDepartures = useNextDeparturesQuery([props.stopCode], departuresOnCard);
  // With `cancelRefetch: false` a refetch joins a request that is already running instead of
  // cancelling it and starting another.
  const { refetch } = nextDepartures;
  // Each card has its own id, so that a pull refreshes them all; two cards of one stop share the request.
  useRefresh(`nextDepartures${useId()}`, () => refetch({ cancelRefetch: false }));
  return <StopWithNextDeparturesCard {...props} nextDepartures={nextDepartures} />;
}

interface CardProps extends ControllerProps {
  nextDepartures: NextDeparturesQuery;
}

/**
 * `style` is taken out for the card itself; left in `stop`, it would be spread onto the header and
 * applied twice.
 */
export function StopWithNextDeparturesCard({ nextDepartures, stopCode, style, ...stop }: CardProps) {
  const navigator = useAppNavigator();
  return (
    <Card backgroundColor={Colors.heavenBlue} style={[flexStyles.gap4, style]} testID={`stop-card-${stopCode}`}>
      <PressableWithOnPressedStyle
        onPress={() => navigator.navigateToStopDetailsScreen(stopCode)}
        onPressedColor={Colors.clearBlue}
        style={styles.header}
      >
        <StopCardHeader {...stop} />
      </PressableWithOnPressedStyle>
      <NextDepartures nextDepartures={nextDepartures} nextDepartureBackgroundColor={Colors.white} />
    </Card>
  );
}

const styles = StyleSheet.create({
  header: { padding: styleConsts.spacing4, borderRadius: styleConsts.borderRadius8 },
});
