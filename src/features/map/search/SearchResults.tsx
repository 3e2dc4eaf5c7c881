/*
 * Draws the outcome of a location search: a spinner, a message for a failure or an empty answer,
 * or a scrolling list of places. QueryView picks among these from the query it is given. A pressed
 * row hands its whole location to the caller, which owns the query and decides what a choice leads
 * to.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { Colors } from '@/design-system/colors/Colors';
import { BoxCenteredIcon } from '@/design-system/icons/BoxCenteredIcon';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { QueryView } from '@/design-system/query-view/QueryView';
import { Spinner } from '@/design-system/spinner/Spinner';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { getPickerLocationIcon } from '@/features/planner/public/picker-rows/pickerRow';
import { i18n } from '@/localisation/v2/i18n';

interface Props {
  /**
   * The whole query is passed and not just its data, because waiting and failing are shown here
   * too.
   */
  results: UseQueryResult<JourneyAdviceLocation[]>;
  onChoose(location: JourneyAdviceLocation): void;
}

export function SearchResults({ results, onChoose }: Props) {
  // With the keyboard open, a ScrollView would by default spend the first tap on closing it;
  // "handled" lets that tap reach a row. A location without an id gets a key from its name and
  // coordinate, as places can share a name. The line is drawn above each row but the first, so
  // three rows have two lines.
  return (
    <QueryView
      query={results}
      failure={{ message: i18n.map.search.error }}
      nothing={{ message: i18n.map.search.noResults }}
      waiting={<Spinner style={styles.spinner} />}
    >
      {(locations) => (
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.list} testID="results-list">
          {locations.map((location, index) => (
            <Fragment key={location.id ?? location.displayName + JSON.stringify(location.coordinate)}>
              {index > 0 && <View style={styles.line} />}
              <SearchResult location={location} onPress={() => onChoose(location)} />
            </Fragment>
          ))}
        </ScrollView>
      )}
    </QueryView>
  );
}

function SearchResult({ location, onPress }: { location: JourneyAdviceLocation; onPress(): void }) {
  // The place name may be missing or empty. The double negation below turns both into false, which
  // draws nothing, whereas a bare empty string would be text outside a Text.
  const { id, type, displayName, placeName } = location;
  return (
    <PressableWithOnPressedStyle
      onPress={onPress}
      onPressedColor={Colors.clearBlue}
      style={styles.row}
      testID={`search-result-${id}`}
    >
      <BoxCenteredIcon icon={getPickerLocationIcon(type)} fill={Colors.squidInk} style={iconSizeStyles.normal} />
      <View style={flexStyles.flex1}>
        <Text variant="labelBold">{displayName}</Text>
        {!!placeName && <Text variant="caption">{placeName}</Text>}
      </View>
    </PressableWithOnPressedStyle>
  );
}

/**
 * The row has a minimum height and no fixed one, so it grows with larger letters. The list repeats
 * the corner radius of the panel that SearchView draws around it.
 */
const styles = StyleSheet.create({
  spinner: { marginVertical: styleConsts.spacing12 },
  list: { borderRadius: styleConsts.borderRadius8 },
  line: { height: 1, backgroundColor: Colors.grey },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing12,
    minHeight: 48,
    paddingHorizontal: styleConsts.spacing16,
    paddingVertical: styleConsts.spacing8,
  },
});
