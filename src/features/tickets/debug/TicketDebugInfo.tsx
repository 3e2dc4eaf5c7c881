/*
 * Gathers the stored purchases and reservations into cards and into one JSON text that can be
 * mailed or copied. The cards follow the store, while the text is built from what the store held
 * at the first render, plus whatever the traveller types. Both buttons send the same string that
 * is shown under the raw data, and tell the sender whether a description was typed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/app/store/useAppSelector';
import { TextButton } from '@/design-system/buttons/TextButton';
import { TextInput } from '@/design-system/form/TextInput';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { multiTicketingSelectors } from '@/features/shop/public/attractions/multiTicketingSelectors';
import { i18n } from '@/localisation/v1/i18n';
import { barcodeSelectors } from '../public/store/barcodeSelectors';
import { DebugCard, PurchaseCard, ReservationCard } from './debugCards';
import { debugDataText } from './debugData';
import { copyDebugData, mailDebugData } from './sendDebugData';

/** The raw state of every ticket, for a traveller whom customer service asks for it. */
export function TicketDebugInfo() {
  // Compared item by item, so a new array with the same purchases in it causes no render.
  const purchases = useAppSelector(barcodeSelectors.allPurchases, shallowEqual);
  const reservations = useAppSelector(multiTicketingSelectors.getReservations);
  // useState keeps its first value and the setter is left out, so later changes in the store don't
  // reach the text. A ticket that is activated while this is open changes its card but not the
  // data that is sent.
  const [snapshot] = useState({ purchases, reservations });
  const [userText, setUserText] = useState('');
  // Built again at each render, thus after each keystroke, so that the buttons and the raw data
  // below include the latest user text.
  const data = debugDataText(userText, snapshot.reservations, snapshot.purchases);
  const { allTickets, allTicketsFeedback } = i18n.components.tickets;

  return (
    <View style={styles.block}>
      <Text variant="heading3" align="center" accessibilityRole="header">
        {allTickets.header}
      </Text>
      <Text variant="heading4">{allTickets.userTextTitle}</Text>
      <TextInput
        containerStyle={styles.field}
        textInputProps={{
          value: userText,
          onChangeText: setUserText,
          placeholder: allTickets.userTextPlaceholder,
          maxLength: 1000,
          multiline: true,
          numberOfLines: 4,
          style: styles.input,
        }}
      />
      <View style={styles.buttons}>
        <TextButton
          variant="primary"
          size="small"
          iconLeft={Icons.mail}
          text={allTicketsFeedback.mail.button}
          onPress={() => mailDebugData(data, userText !== '')}
        />
        <TextButton
          variant="primary"
          size="small"
          iconLeft={Icons.copy}
          text={allTickets.copy}
          onPress={() => copyDebugData(data, userText !== '')}
        />
      </View>
      {reservations.map((reservation) => (
        <ReservationCard key={reservation.id} reservation={reservation} />
      ))}
      {purchases.map((purchase) => (
        <PurchaseCard key={purchase.id} purchase={purchase} />
      ))}
      <DebugCard>
        <Text variant="paragraphBold">Raw data</Text>
        <Text variant="caption" selectable>
          {data}
        </Text>
      </DebugCard>
    </View>
  );
}

/**
 * The input takes the full height of its field, 80, and starts its text at the top, as Android
 * would otherwise centre it.
 */
const styles = StyleSheet.create({
  block: { gap: styleConsts.spacing8, marginTop: styleConsts.spacing24, marginHorizontal: styleConsts.spacing16 },
  field: { height: 80 },
  input: { height: '100%', textAlignVertical: 'top' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: styleConsts.spacing8 },
});
