/*
 * Draws the bar with the search field and the cancel button. The parent holds the text and hears
 * separately when searching has started, so that text already in the field doesn't count as a
 * search from the outset. Typing starts the search at once; focus and press do so from the second
 * such event on.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { SearchBar } from '@/design-system/form/SearchBar';
import { Pressable } from '@/design-system/pressable/Pressable';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

interface Props {
  /**
   * Controls the field: typed text stays in it once `setSearchText` has brought it back here.
   */
  searchText: string;
  setSearchText: (text: string) => void;
  /**
   * Gets `true` at each start and isn't given `false` here, so setting it back is up to the
   * parent.
   */
  setHasStartedSearching: (hasStarted: boolean) => void;
  searchPlaceholder: string;
  onCancel: () => void;
}

export function LocationPickerHeader({
  searchText,
  setSearchText,
  setHasStartedSearching,
  searchPlaceholder,
  onCancel,
}: Props) {
  // The field has the focus from the start; what stands in it is searched once the traveller turns to it.
  const isOpen = useRef(false);

  // The first call comes with the automatic focus and only sets the flag; later ones report the
  // start. Press calls it as well as focus, since a press on a field that already has the focus
  // brings no new focus event. The flag is a ref because nothing drawn depends on it.
  function startSearching() {
    if (isOpen.current) setHasStartedSearching(true);
    isOpen.current = true;
  }

  return (
    <View style={styles.bar}>
      <View style={styles.content}>
        <SearchBar
          type="address"
          containerStyle={styles.search}
          textInputProps={{
            value: searchText,
            placeholder: searchPlaceholder,
            accessibilityLabel: searchPlaceholder,
            autoFocus: true,
            selectTextOnFocus: true,
            onFocus: startSearching,
            onPressIn: startSearching,
            // Typing is a search whatever `isOpen` says, so it is reported here without going
            // through `startSearching`.
            onChangeText: (text) => {
              setHasStartedSearching(true);
              setSearchText(text);
            },
          }}
        />
        <Pressable onPress={onCancel} hitSlop={10} style={styles.cancel}>
          <Text
            variant="paragraphBold"
            color={Colors.white}
            numberOfLines={2}
            maxFontSizeMultiplier={largestCancelScale}
          >
            {i18n.general.cancel}
          </Text>
        </Pressable>
      </View>
    </View>
  );
}

/** Beyond it the word would break within its width. */
const largestCancelScale = 1.2;

/**
 * The search field takes the width that is left over; the cancel button stops at 100, where its
 * text wraps to a second line.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.brandBlue },
  content: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing12, padding: styleConsts.spacing12 },
  search: { flex: 1 },
  cancel: { maxWidth: 100, minHeight: 44, justifyContent: 'center' },
});
