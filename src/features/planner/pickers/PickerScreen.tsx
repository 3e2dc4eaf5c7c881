import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDebounced } from '@/design-system/hooks/useDebounced';
import { Screen } from '@/design-system/screens/Screen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hideKeyboardOnDrag } from '@/platform/scroll/hideKeyboardOnDrag';
import { LocationPickerHeader } from '../public/picker-rows/LocationPickerHeader';
import type { PickerListProps } from '../public/picker-rows/PickerLocationsList';
import { SearchedPickerLocations } from '../public/picker-rows/SearchedPickerLocations';
import { minimumFindLocationsSearchLength } from '../public/places/placeQueries';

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
      <ScrollView
        {...hideKeyboardOnDrag}
        ref={scrollView}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={pickerStyles.content}
      >
        {hasStartedSearching && searchText ? (
          searchText.length >= minimumFindLocationsSearchLength && (
            <SearchedPickerLocations {...list} searchText={settledText} />
          )
        ) : (
          <View style={pickerStyles.sections} testID="regular-picker-locations">
            {children}
          </View>
        )}
      </ScrollView>
    </Screen>
  );
}

const pickerStyles = StyleSheet.create({
  content: { padding: styleConsts.spacing12, paddingBottom: styleConsts.screenBottomPadding },
  sections: { gap: styleConsts.spacing24 },
});
