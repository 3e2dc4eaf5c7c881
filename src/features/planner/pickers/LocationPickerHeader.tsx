import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { SearchBar } from '@/design-system/form/SearchBar';
import { Pressable } from '@/design-system/pressable/Pressable';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

interface Props {
  searchText: string;
  setSearchText: (text: string) => void;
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
  return (
    <View style={styles.bar}>
      <SearchBar
        type="address"
        containerStyle={styles.search}
        textInputProps={{
          value: searchText,
          placeholder: searchPlaceholder,
          accessibilityLabel: searchPlaceholder,
          autoFocus: searchText === '',
          onFocus: () => setHasStartedSearching(true),
          onChangeText: (text) => {
            setHasStartedSearching(true);
            setSearchText(text);
          },
        }}
      />
      <Pressable onPress={onCancel} hitSlop={10} style={styles.cancel}>
        <Text variant="paragraphBold" color={Colors.white} numberOfLines={2}>
          {i18n.general.cancel}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing12,
    padding: styleConsts.spacing12,
    backgroundColor: Colors.brandBlue,
  },
  search: { flex: 1 },
  cancel: { maxWidth: 100, minHeight: 44, justifyContent: 'center' },
});
