/*
 * Shows the attractions on sale with a search field above them and a note about the seller below.
 * The products come from the store, `useKeptContent` joins them with the call that refreshes them,
 * and `QueryView` draws the outcome. The search text is local state and filters the list already
 * held. Pressing a row opens the ticketing modal for that product.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Injector } from '@/app/registry/Injector';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { Colors } from '@/design-system/colors/Colors';
import { SearchBar } from '@/design-system/form/SearchBar';
import { Pressable } from '@/design-system/pressable/Pressable';
import { QueryView } from '@/design-system/query-view/QueryView';
import { useKeptContent } from '@/design-system/query-view/useKeptContent';
import { Screen } from '@/design-system/screens/Screen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { pageStyles } from '../pageStyles';
import { multiTicketingSelectors } from '../public/attractions/multiTicketingSelectors';
import { refreshAttractions } from '../public/attractions/refreshAttractions';
import { PageHeading } from '../tab/PageHeading';
import { AttractionTicket } from './AttractionTicket';
import { findAttractions } from './findAttractions';

export function AttractionTickets() {
  const navigator = useAppNavigator();
  // The injector itself is asked for, because `refreshAttractions` is a plain function that takes
  // it as an argument and cannot use hooks.
  const injector = useService(Injector);
  const products = useAppSelector(multiTicketingSelectors.getProducts);
  const [searchText, setSearchText] = useState('');
  const { title, description, searchBar } = i18n.shop.multiTicketing;

  const attractions = useKeptContent(['attractions'], products, () => refreshAttractions(injector));

  // With the keyboard open, `handled` lets the first tap on a row open it; by default that tap
  // would just close the keyboard. An empty search text matches each name, so the whole list
  // shows. Names sort by character code, which puts 'Zoo' before 'aquarium'.
  return (
    <Screen>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={pageStyles.content}>
        <PageHeading title={title} description={description} />
        <SearchBar
          textInputProps={{
            value: searchText,
            onChangeText: setSearchText,
            placeholder: searchBar.placeHolder,
            testID: 'searchBar',
          }}
        />
        <QueryView query={attractions} nothing={i18n.shop.nothingOnSale}>
          {(onSale) =>
            findAttractions(onSale, searchText).map((product) => (
              <AttractionTicket
                key={product.id}
                product={product}
                onPress={() => navigator.showMultiTicketingModal(product)}
              />
            ))
          }
        </QueryView>
      </ScrollView>
      <SellerNote />
    </Screen>
  );
}

/**
 * Placed outside the `ScrollView`, so it stays in view however long the list is. Prompt and link
 * are separate texts, which makes the link alone pressable; its hit slop makes up for the small
 * type.
 */
function SellerNote() {
  const navigator = useAppNavigator();
  const { disclaimerCMPrompt, disclaimerCMLinkText, disclaimer } = i18n.shop.multiTicketing;
  return (
    <View style={styles.note}>
      <Text variant="caption" align="center" maxFontSizeMultiplier={1.2}>
        {disclaimerCMPrompt}
      </Text>
      <Pressable
        onPress={() => navigator.showInfo(disclaimer.header, disclaimer.markdown)}
        hitSlop={8}
        testID="Disclaimer"
      >
        <Text variant="link" lineHeight={18} maxFontSizeMultiplier={1.2}>
          {disclaimerCMLinkText}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: styleConsts.spacing4,
    padding: styleConsts.spacing8,
    // The tab bar's raised button reaches into it.
    paddingBottom: styleConsts.spacing24,
    backgroundColor: Colors.clearBlue,
  },
});
