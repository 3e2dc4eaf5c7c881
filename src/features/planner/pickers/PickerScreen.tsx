import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { useDebounced } from '@/design-system/hooks/useDebounced';
import { Screen } from '@/design-system/screens/Screen';
import { Spinner } from '@/design-system/spinner/Spinner';
import { boxShadow } from '@/design-system/style/boxShadow';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hideKeyboardOnDrag } from '@/platform/scroll/hideKeyboardOnDrag';
import { LocationPickerHeader } from '../public/picker-rows/LocationPickerHeader';
import type { PickerListProps } from '../public/picker-rows/PickerLocationsList';
import { SearchedPickerLocations } from '../public/picker-rows/SearchedPickerLocations';
import { isLongEnoughToSearch, useFindLocationQuery } from '../public/places/placeQueries';

interface Props extends PickerListProps {
  initialSearchText?: string;
  searchPlaceholder: string;
  onCancel: () => void;
  /** What is offered before anything is typed. */
  children: ReactNode;
}

export function PickerScreen({ initialSearchText = '', searchPlaceholder, onCancel, children, ...list }: Props) {
  const [searchText, setSearchText] = useState(initialSearchText);
  const [hasStartedSearching, setHasStartedSearching] = useState(false);
  const settledText = useDebounced(searchText, 100);
  const isSearching = hasStartedSearching && isLongEnoughToSearch(searchText);
  const results = useFindLocationQuery(settledText, { enabled: isSearching && isLongEnoughToSearch(settledText) });
  // What stands there stays until there is something to put in its place.
  const hasResults = isSearching && !results.isPending;
  const isWaiting = isSearching && (results.isPending || results.isPlaceholderData);
  const scrollView = useRef<ScrollView>(null);

  function search(text: string) {
    setSearchText(text);
    scrollView.current?.scrollTo({ y: 0, animated: false });
  }

  return (
    <Screen useSafeInset>
      <LocationPickerHeader
        searchText={searchText}
        setSearchText={search}
        setHasStartedSearching={setHasStartedSearching}
        searchPlaceholder={searchPlaceholder}
        onCancel={onCancel}
      />
      <View style={flexStyles.flex1}>
        <ScrollView
          {...hideKeyboardOnDrag}
          ref={scrollView}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={pickerStyles.content}
        >
          {hasResults ? (
            <SearchedPickerLocations {...list} results={results} />
          ) : (
            <View style={pickerStyles.sections} testID="regular-picker-locations">
              {children}
            </View>
          )}
        </ScrollView>
        {isWaiting && (
          <View style={pickerStyles.waiting}>
            <Spinner size="small" />
          </View>
        )}
      </View>
    </Screen>
  );
}

const pickerStyles = StyleSheet.create({
  content: { padding: styleConsts.spacing12, paddingBottom: styleConsts.screenBottomPadding },
  waiting: {
    position: 'absolute',
    top: styleConsts.spacing8,
    alignSelf: 'center',
    padding: styleConsts.spacing8,
    borderRadius: 24,
    backgroundColor: Colors.white,
    pointerEvents: 'none',
    ...boxShadow(5),
  },
  sections: { gap: styleConsts.spacing24 },
});
