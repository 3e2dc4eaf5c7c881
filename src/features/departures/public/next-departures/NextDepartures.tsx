/*
 * Shows the state of a departures query as a spinner, a message or a list of rows. The checks run
 * from pending to error to empty, so the rows are read only when there are some. The query comes
 * in from outside, so the caller decides on the stop, the limit and the pace of refetching. A
 * press on a row opens its trip.
 */
import { type ColorValue, StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Card } from '@/design-system/cards/Card';
import { useCurrentTime } from '@/design-system/hooks/useCurrentTime';
import { Spinner } from '@/design-system/spinner/Spinner';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { isNetworkError } from '@/features/planner/public/planning/travelErrors';
import { i18n } from '@/localisation/v2/i18n';
import { NextDeparture } from './NextDeparture';
import { getNextDepartureKey, toDepartureRouteOptions } from './NextDepartureProps';
import type { NextDeparturesQuery } from './nextDepartureQueries';

interface Props {
  nextDepartures: NextDeparturesQuery;
  nextDepartureBackgroundColor: ColorValue;
}

export function NextDepartures({ nextDepartures, nextDepartureBackgroundColor }: Props) {
  const navigator = useAppNavigator();
  // One clock serves the whole list, and lets the minutes count down between two answers of the
  // query.
  const now = useCurrentTime({ seconds: 5 });
  const { nextDeparturesError, nextDeparturesMessage } = i18n.departures;

  // Pending means that there is no answer yet, so a refetch in the background doesn't bring the
  // spinner back.
  if (nextDepartures.isPending) return <Spinner style={styles.spinner} />;
  // A failed refetch ends up here too, even when older rows are still in the cache, so the message
  // then replaces the list.
  if (nextDepartures.isError) {
    const { networkError, genericError } = nextDeparturesError;
    const { message } = isNetworkError(nextDepartures.error) ? networkError : genericError;
    return <Message text={message} testID="next-departures-error" />;
  }
  // Also the outcome when visits did arrive but none of them was fit to show.
  if (nextDepartures.data.length === 0) {
    return <Message text={nextDeparturesMessage.noDepartures.message} testID="next-departures-message" />;
  }
  return (
    <View style={flexStyles.gap4} testID="next-departures-list">
      {nextDepartures.data.map((row) => (
        <NextDeparture
          key={getNextDepartureKey(row)}
          {...row}
          currentDateTime={now}
          onPress={() => navigator.navigateToDepartureRouteScreen(toDepartureRouteOptions(row))}
          style={{ backgroundColor: nextDepartureBackgroundColor }}
        />
      ))}
    </View>
  );
}

function Message({ text, testID }: { text: string; testID: string }) {
  return (
    <Card padding={styleConsts.spacing12} testID={testID}>
      <Text variant="labelBold">{text}</Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  spinner: { padding: styleConsts.spacing12 },
});
