/*
 * Builds the departures screen from a search header and a scrolling body. The typed text lives
 * here: the header edits it directly, while the content gets a debounced copy and follows once the
 * typing pauses. Pulling to refresh goes through a registry that the outer component provides by
 * context.
 */
import { useContext, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSheetAhead } from '@/design-system/bottom-sheet/useSheetAhead';
import { RefreshContext, RefreshProvider } from '@/design-system/hooks/RefreshProvider';
import { useDebounced } from '@/design-system/hooks/useDebounced';
import { Screen } from '@/design-system/screens/Screen';
import { brandRefreshControl } from '@/design-system/scroll/brandRefreshControl';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hideKeyboardOnDrag } from '@/platform/scroll/hideKeyboardOnDrag';
import { DeparturesScreenContent } from './DeparturesScreenContent';
import { DeparturesScreenHeader } from './DeparturesScreenHeader';

const typingPauseMillis = 100;

export function DeparturesScreen() {
  useSheetAhead();
  return (
    <Screen testID="departures-screen">
      <RefreshProvider>
        <DeparturesScreenView />
      </RefreshProvider>
    </Screen>
  );
}

/**
 * Separate from DeparturesScreen because useContext finds only providers above the calling
 * component; the component that renders RefreshProvider couldn't read its registry.
 */
function DeparturesScreenView() {
  const [searchText, setSearchText] = useState('');
  const settledText = useDebounced(searchText, typingPauseMillis);
  const registry = useContext(RefreshContext);

  // Refreshing is offered only without a search. The check uses the settled text, so the control
  // changes together with the content and not at the first key press.
  const refreshControl =
    registry && settledText === '' ? brandRefreshControl(registry.isRefreshing, registry.refresh) : undefined;

  // With 'handled', a tap on an item in the content reaches that item while the keyboard is open,
  // instead of only closing the keyboard.
  return (
    <>
      <DeparturesScreenHeader searchText={searchText} setSearchText={setSearchText} />
      <ScrollView
        {...hideKeyboardOnDrag}
        keyboardShouldPersistTaps="handled"
        refreshControl={refreshControl}
        contentContainerStyle={styles.content}
        testID="departures-scroll"
      >
        <DeparturesScreenContent rawSearchText={settledText} />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: styleConsts.spacing16, paddingBottom: styleConsts.screenBottomPadding },
});
