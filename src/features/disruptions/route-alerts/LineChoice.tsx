/*
 * Loads the lines that can have route alerts and shows them in a group for each mode of transport.
 * The query is made by a hook apart from the view and handed in, so whoever calls the hook decides
 * how long the lines are kept, and the view deals with what `QueryView` passes on once there is
 * data.
 */
import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { MenuPageHeading } from '@/design-system/menu/MenuPageHeading';
import { QueryView } from '@/design-system/query-view/QueryView';
import { styleConsts } from '@/design-system/style/styleConsts';
import type { Line } from '@/features/departures/public/lines/Line';
import { TimeTableServiceV1 } from '@/features/departures/public/lines/TimeTableServiceV1';
import { getOrderedGroupLines, type PublicModeOfTransport } from '@/features/planner/public/transport/modes';
import { i18n } from '@/localisation/v1/i18n';
import { LineGroup } from './LineGroup';

export function LineChoice({ query }: { query: UseQueryResult<Line[]> }) {
  return (
    <>
      <MenuPageHeading text={i18n.screens.pingel.lines} style={styles.heading} />
      <View style={styles.groups}>
        <QueryView query={query}>
          {(lines) =>
            (Object.entries(getOrderedGroupLines(lines)) as [PublicModeOfTransport, Line[]][]).map(([mode, ofMode]) => (
              <LineGroup key={mode} mode={mode} lines={ofMode} />
            ))
          }
        </QueryView>
      </View>
    </>
  );
}

/** Loaded once for each showing of the screen. */
export function useAlertLines() {
  const timetable = useService(TimeTableServiceV1);
  // Data that never goes stale isn't fetched again while the screen is open. With no time in the
  // cache it is dropped once its last user is gone, so the next showing starts afresh.
  return useQuery({
    queryKey: ['pingelLines'],
    queryFn: () => timetable.getAllLines('VELUNO'),
    staleTime: Infinity,
    gcTime: 0,
  });
}

const styles = StyleSheet.create({
  heading: { marginTop: styleConsts.spacing12 },
  groups: { gap: styleConsts.spacing12, paddingHorizontal: styleConsts.spacing16 },
});
