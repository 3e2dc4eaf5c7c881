/*
 * Lets the user pick a ferry stop or a ferry line in a modal with two tabs. The open tab is local
 * state and decides both the header title and the list. The current choices are read from the
 * ferry store; a pick is dispatched to that store and the modal closes, so the choice travels
 * through the store and not through a navigation result.
 */
import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { RootRoutes } from '@/app/navigation/routes';
import { FerryTabId } from '@/app/navigation/tabIds';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { TabSelector } from '@/design-system/buttons/TabSelector';
import { useHeaderTitle } from '@/design-system/navigation/useHeaderTitle';
import { Screen } from '@/design-system/screens/Screen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { i18n } from '@/localisation/v2/i18n';
import { type FerryLine, type FerryStop, ferryStore } from '../public/ferry/ferryStore';
import { FerryLinesList, FerryStopList } from './ferryLists';

/** What the dashboard's ferry widget follows: a stop, or a line in one direction. */
export function SelectFerryModal({ route }: { route: RouteProp<RootRoutes, 'selectFerryModal'> }) {
  const { actions, selectors } = useService(ferryStore);
  const selectedStop = useAppSelector(selectors.getDepartureStop);
  const selectedLine = useAppSelector(selectors.getLine);
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // The route param gives only the first tab; later presses change this state and leave the param
  // as it was.
  const [tab, setTab] = useState(route.params.options.tabId);
  const texts = i18n.planner.widgets.ferry;
  useHeaderTitle(tab === FerryTabId.Line ? texts.changeLine : texts.changeDeparture);

  // A press is final: there is no separate confirmation, and pressing the stop that is already
  // chosen stores it again and closes the modal too.
  function selectStop(stop: FerryStop) {
    dispatch(actions.setDeparturePoint(stop));
    navigation.goBack();
  }

  function selectLine(line: FerryLine) {
    dispatch(actions.setLine(line));
    navigation.goBack();
  }

  // Using the tab as the key of the scroll view makes React mount a new one on a switch, so a list
  // opens at its top instead of at the scroll position of the other. Any tab other than Line shows
  // the stops.
  return (
    <Screen style={styles.screen}>
      <TabSelector
        tabs={[
          { id: FerryTabId.Stop, label: texts.departure },
          { id: FerryTabId.Line, label: texts.line },
        ]}
        selected={tab}
        onTabPress={setTab}
        buttonStyle={!hasLargeText() && styles.equalTab}
      />
      <ScrollView key={tab} contentContainerStyle={styles.list}>
        {tab === FerryTabId.Line ? (
          <FerryLinesList selectedLine={selectedLine} selectLine={selectLine} />
        ) : (
          <FerryStopList selectedStop={selectedStop} selectStop={selectStop} />
        )}
      </ScrollView>
    </Screen>
  );
}

/**
 * With equalTab the length of a label doesn't count in a button's starting width. The style is
 * left off for large text, so that a long label can claim the room it needs.
 */
const styles = StyleSheet.create({
  screen: { paddingTop: styleConsts.spacing16, gap: styleConsts.spacing16 },
  equalTab: { flexBasis: 0 },
  list: {
    gap: styleConsts.spacing8,
    paddingHorizontal: styleConsts.spacing16,
    paddingBottom: styleConsts.screenBottomPadding,
  },
});
