/*
 * Puts the whole ticket screen into one list: the history makes up its rows, while the intro and
 * the current tickets form its header. The carousel lies beside the list and shows whatever the
 * carousel hook has opened, either through a press on a card or through the route's request to
 * open at once. Activated and unactivated purchases are selected here because both the cards and
 * the carousel hook need them.
 */
import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { RootRoutes } from '@/app/navigation/routes';
import type { RootState } from '@/app/store/RootState';
import { useAppSelector } from '@/app/store/useAppSelector';
import { useTimedSelector } from '@/app/store/useTimedSelector';
import { Screen } from '@/design-system/screens/Screen';
import { Spinner } from '@/design-system/spinner/Spinner';
import { spinnerStyles } from '@/design-system/style/placeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { multiTicketingSelectors } from '@/features/shop/public/attractions/multiTicketingSelectors';
import { i18n } from '@/localisation/v2/i18n';
import { TicketCarousel } from '../carousel/TicketCarousel';
import { TicketDebugInfo } from '../debug/TicketDebugInfo';
import { barcodeSelectors } from '../public/store/barcodeSelectors';
import { ReservationSummarizedTicket } from '../reservations/ReservationSummarizedTicket';
import { CurrentTickets } from './CurrentTickets';
import { MyTicketsIntro } from './MyTicketsIntro';
import { HistoryPurchaseView } from './purchaseRows';
import { SectionTitle } from './Section';
import { useTicketCarousel } from './useTicketCarousel';
import { useTicketRefresh } from './useTicketRefresh';

/**
 * The fourth tap on the title brings up the debug information. The taps needn't be quick, and the
 * count isn't reset while the screen stays mounted.
 */
const tapsForDebugInfo = 4;

export function MyTicketsScreen({ route, navigation }: NativeStackScreenProps<RootRoutes, 'myTicketsModal'>) {
  // Covers the purchases alone. It decides on the spinner and is passed to the refresh;
  // CurrentTickets waits for the reservations as well before it calls the list empty.
  const isRestored = useAppSelector(({ barcodes }) => barcodes._persist.rehydrated);
  const activated = useTimedSelector(barcodeSelectors.activatedPurchases);
  const unactivated = useTimedSelector(barcodeSelectors.unactivatedPurchases);
  const history = useTimedSelector(selectHistory);
  const [titleTaps, setTitleTaps] = useState(0);
  // While another screen is in front, the carousel gets no content. The hook isn't told to close,
  // so what was open is still there on return.
  const isFocused = useIsFocused();
  // The params and their options may both be absent, which counts as no.
  const opensAtOnce = route.params?.options?.isOpenActivatedTicket === true;
  const { content, openPurchase, openReservation, close } = useTicketCarousel(activated, unactivated, opensAtOnce);
  useTicketRefresh(isRestored);

  // Cancelling also withdraws the route's request, which would otherwise remain in the params and
  // keep asking for an open ticket. Going back calls close alone and leaves the request as it was.
  function closeForGood() {
    close();
    if (opensAtOnce) navigation.setParams({ options: { isOpenActivatedTicket: false } });
  }

  // The history grows for years, so only the rows near the screen are drawn.
  return (
    <Screen testID="MyTicketsScreen">
      <FlatList
        data={history}
        keyExtractor={({ id }) => id}
        renderItem={renderHistoryRow}
        initialNumToRender={5}
        windowSize={5}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <>
            <MyTicketsIntro onTitlePress={() => setTitleTaps((taps) => taps + 1)} />
            {!isRestored && <Spinner style={spinnerStyles.screenSpinner} />}
            <CurrentTickets
              activated={activated}
              unactivated={unactivated}
              openPurchase={openPurchase}
              openReservation={openReservation}
            />
            {history.length > 0 && <SectionTitle title={i18n.shop.myTickets.historyTickets} />}
          </>
        }
        ListFooterComponent={titleTaps >= tapsForDebugInfo ? <TicketDebugInfo /> : null}
      />
      <TicketCarousel content={isFocused ? content : undefined} onCancel={closeForGood} onBack={close} />
    </Screen>
  );
}

/**
 * Purchases come first, then paid and then failed reservations, all expired; they aren't merged by
 * date. The list takes their ids as keys, so no id may occur twice among them.
 */
function selectHistory(state: RootState) {
  return [
    ...barcodeSelectors.historyPurchases(state),
    ...multiTicketingSelectors.getExpiredPayedReservations(state),
    ...multiTicketingSelectors.getExpiredWihErrorReservations(state),
  ];
}

/**
 * Tells the two kinds apart by a field that purchases have and reservations lack, as theirs is
 * called status. Giving reservations a paymentStatus would send them to the wrong row. Being
 * outside the component, it remains the same function from render to render, so it gives the list
 * no cause to redraw its rows.
 */
function renderHistoryRow({ item }: { item: ReturnType<typeof selectHistory>[number] }) {
  return 'paymentStatus' in item ? (
    <HistoryPurchaseView purchase={item} />
  ) : (
    <ReservationSummarizedTicket reservation={item} />
  );
}

/**
 * Leaves room below the last row or the debug information.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: styleConsts.spacing48 },
});
