/*
 * Shows the next ferries from a chosen stop or along a chosen line. The choice comes from the
 * ferry store; a small component for each kind starts the fitting query and passes it to
 * `FerryWidgetViewController`, which drops the ferries that have left and draws the rest. Two
 * rhythms work together: the departures are fetched again each minute, and in between the clock
 * moves the board on without a request. Without a choice there is a tip to make one.
 */
import { StyleSheet } from 'react-native';
import { FerryTabId } from '@/app/navigation/tabIds';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { toMillis } from '@/app/time/toMillis';
import { Card } from '@/design-system/cards/Card';
import { useClockReading } from '@/design-system/hooks/useClockReading';
import { QueryView } from '@/design-system/query-view/QueryView';
import { withData } from '@/design-system/query-view/withData';
import { Spinner } from '@/design-system/spinner/Spinner';
import { FerryWidgetView } from '@/features/departures/public/ferry/FerryWidgetView';
import type { FerryLine, FerryStop } from '@/features/departures/public/ferry/ferryStore';
import { ferryStore } from '@/features/departures/public/ferry/ferryStore';
import { getOtherDirection } from '@/features/departures/public/getOtherDirection';
import { getDepartureTime } from '@/features/departures/public/next-departures/NextDepartureProps';
import type { NextDeparturesQuery } from '@/features/departures/public/next-departures/nextDepartureQueries';
import {
  useLineNextDeparturesQuery,
  useNextDeparturesQuery,
} from '@/features/departures/public/next-departures/nextDepartureQueries';
import { isNetworkError } from '@/features/planner/public/planning/travelErrors';
import { i18n } from '@/localisation/v2/i18n';
import { WidgetMessage } from '../public/WidgetMessage';
import { WidgetBase } from './WidgetBase';

const refetchMillis = toMillis({ minute: 1 });
/**
 * Shorter than the time between fetches, so that a ferry that has left doesn't wait for the next
 * answer to go.
 */
const clockMillis = toMillis({ seconds: 10 });
/** How long a ferry stays on the board after its time. */
const graceMillis = toMillis({ seconds: 5 });

export function FerryWidget() {
  const navigator = useAppNavigator();
  const { selectors } = useService(ferryStore);
  const stop = useAppSelector(selectors.getDepartureStop);
  const line = useAppSelector(selectors.getLine);
  const { title, noDepartureSelected, select } = i18n.planner.widgets.ferry;
  // Opens the tab of the present choice, and that of the stops when nothing is chosen yet.
  const openSelection = () => navigator.showSelectFerryModal(line ? FerryTabId.Line : FerryTabId.Stop);

  return (
    <WidgetBase widgetName={title} onSettingsPress={openSelection}>
      {stop && <FerryWidgetStop {...stop} />}
      {line && <FerryWidgetLine {...line} />}
      {!stop && !line && (
        <WidgetMessage
          type="tip"
          message={noDepartureSelected}
          button={{ text: select, onPress: openSelection, testID: 'select-departure-button' }}
        />
      )}
    </WidgetBase>
  );
}

/**
 * A component of its own, as is the one for a line, because hooks can't be called conditionally:
 * each query exists just while its choice is drawn.
 */
function FerryWidgetStop({ stopCode, stopName }: FerryStop) {
  const query = useNextDeparturesQuery([stopCode], 'all', refetchMillis);
  return <FerryWidgetViewController query={query} name={stopName} tab={FerryTabId.Stop} />;
}

function FerryWidgetLine({ line, direction }: FerryLine) {
  // The timetable that begins at a direction's departure is that of the other direction code.
  const query = useLineNextDeparturesQuery(line.linePlanningNumber, getOtherDirection(direction), 'all', refetchMillis);
  // Uses the direction as chosen, not the other one that the query asks for. If the line has no
  // entry for it, a general text takes the place of the name.
  const name = line.directionsInformation.find((entry) => entry.direction === direction)?.departure;
  return <FerryWidgetViewController query={query} name={name ?? i18n.general.departure} tab={FerryTabId.Line} />;
}

function FerryWidgetViewController({
  query,
  name,
  tab,
}: {
  query: NextDeparturesQuery;
  name: string;
  /**
   * Decides which tab the button opens, and also whether the view has a switch, which is for
   * lines.
   */
  tab: FerryTabId;
}) {
  const navigator = useAppNavigator();
  const departures = query.data ?? [];
  const { nextDeparturesError, nextDeparturesMessage } = i18n.departures;
  // The index of the first ferry still to show, or -1 if there is none. At 12:00:03 the limit is
  // 11:59:58, so of 11:50, 12:00 and 12:20 the index is 1; at 12:00:06 the limit is 12:00:01 and
  // it becomes 2. What follows the first match is kept without a check, so the departures must be
  // in order of time.
  const firstComing = useClockReading(
    (now) => departures.findIndex((departure) => getDepartureTime(departure).toMillis() >= now - graceMillis),
    clockMillis,
  );

  const button = {
    text: i18n.planner.widgets.ferry.selectDifferent,
    onPress: () => navigator.showSelectFerryModal(tab),
    testID: 'select-different-departure-button',
  };
  // While there is no data yet, undefined is passed on, so that waiting isn't taken for an empty
  // answer. The check for -1 is needed too: `slice(-1)` would show the last ferry that has left.
  // An empty list stands for no ferries to come and has its own message, with a button to choose
  // another departure.
  return (
    <QueryView
      query={withData(query, query.data && (firstComing < 0 ? [] : departures.slice(firstComing)))}
      waiting={<Spinner style={styles.spinner} />}
      failure={nextDeparturesError[isNetworkError(query.error) ? 'networkError' : 'genericError']}
      nothing={<WidgetMessage type="oeps" {...nextDeparturesMessage.noDepartures} button={button} />}
      isSmall
      mustBeFresh
    >
      {(coming) => (
        <Card>
          <FerryWidgetView nextDepartures={coming} stopName={name} showSwitch={tab === FerryTabId.Line} />
        </Card>
      )}
    </QueryView>
  );
}

/**
 * Holds room for the widget while the first departures are on their way, so the page below moves
 * less when they arrive.
 */
const styles = StyleSheet.create({
  spinner: { minHeight: 160, justifyContent: 'center' },
});
