/*
 * Shows a search bar and two tabs above the disruptions of now or of the future. The screen holds
 * the chosen tab and the search text and passes the text to whichever view is drawn; the views
 * fetch and filter for themselves. The filters are not held here: the button merely opens their
 * screen through the navigator.
 */
import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StackRoutes } from '@/app/navigation/routes';
import { DisruptionsTabId } from '@/app/navigation/tabIds';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { IconButton } from '@/design-system/buttons/IconButton';
import { TabSelector } from '@/design-system/buttons/TabSelector';
import { Colors } from '@/design-system/colors/Colors';
import { SearchBar } from '@/design-system/form/SearchBar';
import { Icons } from '@/design-system/icons/Icons';
import { BrandGradientView } from '@/design-system/screens/BrandGradientView';
import { Screen } from '@/design-system/screens/Screen';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { DisruptionsFutureView } from './DisruptionsFutureView';
import { DisruptionsNowView } from './DisruptionsNowView';

export function DisruptionsScreen({ route }: { route: RouteProp<StackRoutes, 'disruptionsScreen'> }) {
  const navigator = useAppNavigator();
  // The route gives just the first value. Other params that arrive while the screen is mounted
  // don't change the tab, because useState ignores its argument after the first render.
  const [tab, setTab] = useState(route.params?.options?.tab ?? DisruptionsTabId.Now);
  // Kept above both views, so a text typed on one tab still applies after a switch to the other,
  // although that switch unmounts the first view.
  const [searchText, setSearchText] = useState('');
  // Decides on the filter button as well as on the view. The future view ignores the traveller's
  // filters, so a button there would have no effect on what it shows.
  const isNow = tab === DisruptionsTabId.Now;
  const { searchPlaceHolder, titleNow, titleFuture } = i18n.planner.disruptions;

  // The band with the search bar and tabs stands outside the views, and so outside their
  // scrolling: it stays in place while a list moves, and the search field isn't mounted anew when
  // the tab changes.
  return (
    <Screen style={styles.screen} testID="disruptions-screen">
      <BrandGradientView style={styles.band}>
        <View style={styles.searchRow}>
          <SearchBar
            textInputProps={{ value: searchText, onChangeText: setSearchText, placeholder: searchPlaceHolder }}
            containerStyle={flexStyles.flex1}
          />
          {isNow && (
            <IconButton
              icon={Icons.filter}
              variant="secondary"
              accessibilityLabel="Filter"
              onPress={() => navigator.showDisruptionsFilters()}
              style={styles.filterButton}
              testID="filter-button"
            />
          )}
        </View>
        <TabSelector
          tabs={[
            { id: DisruptionsTabId.Now, label: titleNow },
            { id: DisruptionsTabId.Future, label: titleFuture },
          ]}
          selected={tab}
          onTabPress={setTab}
          buttonStyle={flexStyles.flex1}
        />
      </BrandGradientView>
      {isNow ? <DisruptionsNowView searchText={searchText} /> : <DisruptionsFutureView searchText={searchText} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.white },
  band: { paddingTop: styleConsts.spacing4, paddingBottom: styleConsts.spacing16, gap: styleConsts.spacing12 },
  searchRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing8,
    paddingHorizontal: styleConsts.spacing16,
  },
  filterButton: { width: 48, height: 48 },
});
