/*
 * Shows one disruption in full, found by the key in the route. The key is looked up among the
 * transport disruptions and among the conveyance outages, and a match of either kind is turned
 * into the same title, lines and sections, so that one component can draw both. QueryView gets a
 * single query object, put together from the two queries: their data, their errors and their
 * refetch.
 */
import type { RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { hasField, notEmpty } from '@/app/lists/lists';
import type { StackRoutes } from '@/app/navigation/routes';
import type { AffectedLine, ConveyanceDisruption, TransportDisruption } from '@/app/travel-information/disruption';
import { OperatorLinesLabel } from '@/design-system/cards/OperatorLinesLabel';
import { Colors } from '@/design-system/colors/Colors';
import { QueryView } from '@/design-system/query-view/QueryView';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { describeExits, formatMoment, getDisruptionDuration } from '../disruptionTexts';
import { useConveyanceDisruptionsQuery, useDisruptionsQuery } from '../public/disruptionQueries';

interface Section {
  title: string;
  description?: string | null;
}

export function DisruptionDetailsScreen({ route }: { route: RouteProp<StackRoutes, 'disruptionsDetails'> }) {
  const { disruptionKey } = route.params.options;
  const disruptions = useDisruptionsQuery();
  const outages = useConveyanceDisruptionsQuery();
  // The route doesn't tell which kind of disruption it points to, so both lists are searched:
  // transport disruptions by key, outages by id.
  const disruption = disruptions.data?.find(({ key }) => key === disruptionKey);
  const outage = outages.data?.find(({ id }) => id === disruptionKey);
  // A transport disruption goes first if both lists hold the key. With no match in either, this
  // stays undefined.
  const details = disruption ? describeDisruption(disruption) : outage && describeOutage(outage);
  // Both lists must be there before a missing key counts as expired, since the list that is still
  // on its way may hold it. An empty list is truthy and so counts as there.
  const isExpired = !details && disruptions.data && outages.data;

  return (
    <ScrollViewScreen screenStyle={styles.screen} contentContainerStyle={styles.content} testID="disruption-details">
      <QueryView
        query={{
          data: isExpired ? null : details,
          isError: disruptions.isError || outages.isError,
          // Both are fetched again, as a failure of either one sets isError above.
          refetch: () => Promise.all([disruptions.refetch(), outages.refetch()]),
        }}
        failure={{ message: i18n.planner.disruptions.failedToLoad }}
        nothing={{ message: i18n.planner.disruptions.details.expired }}
      >
        {(known) => <Details {...known} />}
      </QueryView>
    </ScrollViewScreen>
  );
}

interface DetailsProps {
  title: string;
  lines: AffectedLine[];
  /**
   * An entry is undefined when there is nothing to tell, such as a duration without dates or an
   * outage without exits. Details drops those entries before it draws.
   */
  sections: (Section | undefined)[];
}

function describeDisruption(disruption: TransportDisruption): DetailsProps {
  const { title, affectedLines, startDate, endDate } = disruption;
  return { title, lines: affectedLines, sections: [getDisruptionDuration(startDate, endDate), ...explain(disruption)] };
}

function describeOutage(outage: ConveyanceDisruption): DetailsProps {
  const { title, lines, endDate } = outage;
  // An outage passes no start, so its duration is either the text for an end date or nothing at
  // all. The exits come last.
  return {
    title,
    lines,
    sections: [getDisruptionDuration(undefined, endDate), ...explain(outage), describeExits(outage)],
  };
}

/**
 * Reads just the two fields that both kinds share. The description may be empty here: its title is
 * shown all the same.
 */
function explain({ lastUpdated, description }: TransportDisruption | ConveyanceDisruption): Section[] {
  const texts = i18n.planner.disruptions.details;
  return [
    { title: texts.lastUpdate, description: formatMoment(lastUpdated) },
    { title: texts.description, description },
  ];
}

/**
 * The section titles serve as React keys, so they have to differ within one disruption.
 */
function Details({ title, lines, sections }: DetailsProps) {
  // The first line speaks for all of them: its transport type goes to the label, next to the names
  // of every line. Without lines this is undefined and the label is left out.
  const transportType = lines[0]?.transportType;
  const typeNames = i18n.lineTransportType;
  return (
    <>
      <View style={flexStyles.gap8}>
        <Text variant="heading4" accessibilityRole="header">
          {title}
        </Text>
        {transportType && (
          <OperatorLinesLabel
            transportType={transportType}
            operatorCode={hasField(transportType, typeNames) ? typeNames[transportType] : undefined}
            lineNames={lines.map(({ publicName }) => publicName)}
            style={styles.lines}
          />
        )}
      </View>
      {sections.filter(notEmpty).map((section) => (
        <View key={section.title}>
          <Text variant="paragraphBold">{section.title}</Text>
          <Text>{section.description}</Text>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.white },
  content: {
    gap: styleConsts.spacing16,
    padding: styleConsts.spacing16,
    paddingBottom: styleConsts.screenBottomPadding,
  },
  lines: { alignSelf: 'flex-start', maxWidth: '100%' },
});
