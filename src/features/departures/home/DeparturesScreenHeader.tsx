/*
 * Draws the title and the search bar on a gradient that also fills the top inset. It keeps no text
 * itself: the value comes in through searchText and an edit goes out through setSearchText, so the
 * owner of the text decides what the field shows.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { SearchBar } from '@/design-system/form/SearchBar';
import { BrandGradientView } from '@/design-system/screens/BrandGradientView';
import { SafeInsetTop } from '@/design-system/screens/SafeInsetTop';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

interface Props {
  searchText: string;
  /**
   * Gets the text untrimmed, spaces included. The owner must store it and pass it back as
   * searchText, or the field won't keep the edit.
   */
  setSearchText(text: string): void;
}

export function DeparturesScreenHeader({ searchText, setSearchText }: Props) {
  const { departuresScreenHeader, searchbar } = i18n.departures;
  return (
    <BrandGradientView>
      <SafeInsetTop />
      <View style={styles.content}>
        <Text variant="heading3" color={Colors.white} accessibilityRole="header">
          {departuresScreenHeader.text}
        </Text>
        <SearchBar
          type="address"
          textInputProps={{ value: searchText, onChangeText: setSearchText, placeholder: searchbar.placeholder.text }}
        />
      </View>
    </BrandGradientView>
  );
}

const styles = StyleSheet.create({
  content: { padding: styleConsts.spacing16, gap: styleConsts.spacing12 },
});
