/*
 * Lets the visitor choose how many tickets of each type to take, within one limit for all types
 * together. The rows hold no state: they report a new amount, the amounts are stored by type id,
 * and the lines, count and total price are derived from them on each render. The button hands the
 * lines to the caller, who decides what comes next.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { euroAmountToCents, toEuro } from '@/app/formatting/money';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/cards/Card';
import { Icons } from '@/design-system/icons/Icons';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Announcement } from '@/design-system/typography/Announcement';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { CounterButton } from '../CounterButton';
import { CartWarning } from '../cart/CartWarning';
import { FlexBottomPanel } from '../FlexBottomPanel';
import { pageStyles } from '../pageStyles';
import {
  centsOfLines,
  countOfLines,
  type ReservationTicketLine,
  type ReservationTicketType,
} from '../public/attractions/reservation';

/**
 * The limit counts tickets over all types, not per type. A limit of 0 is possible and shows the
 * warning at once.
 */
interface Props {
  types: ReservationTicketType[];
  limit: number;
  buttonText: string;
  onComplete: (lines: ReservationTicketLine[]) => void;
}

export function TicketCounts({ types, limit, buttonText, onComplete }: Props) {
  // Keyed by the id of the type. A type that was never touched has no entry and counts as 0.
  const [amounts, setAmounts] = useState<Record<number, number>>({});
  // Made for every type, also those with amount 0, because the rows are drawn from the same lines.
  // onComplete therefore gets the zero lines too.
  const lines = types.map(({ id, name, price }) => ({ id, name, price, amount: amounts[id] ?? 0 }));
  const count = countOfLines(lines);
  const texts = i18n.shop.multiTicketing.modal.step2;

  // With a limit of 2, one adult and one child bring the count to 2: plus is then disabled in all
  // rows and the warning appears. Taking one away enables them again. The total is an
  // announcement, so a screen reader tells the new price after a press on another element.
  return (
    <>
      <ScrollView contentContainerStyle={pageStyles.content} testID="ticketTypes">
        <Text variant="heading4" accessibilityRole="header">
          {texts.ticketPrompt}
        </Text>
        {lines.length === 0 && <Text>{texts.noTicketTypesAvailable}</Text>}
        {lines.map((line) => (
          <TicketTypeRow
            key={line.id}
            line={line}
            canAdd={count < limit}
            onChange={(amount) => setAmounts({ ...amounts, [line.id]: amount })}
          />
        ))}
        {count >= limit && <CartWarning text={texts.maxTicketsWarning} />}
      </ScrollView>
      <FlexBottomPanel>
        <View style={styles.row}>
          <Text style={flexStyles.flex1}>{texts.totalPrice}</Text>
          <Announcement role="status" variant="heading4">
            {toEuro(centsOfLines(lines), true)}
          </Announcement>
        </View>
        <TextButton
          variant="primary"
          text={buttonText}
          disabled={count === 0}
          onPress={() => onComplete(lines)}
          testID="continueStep2"
        />
      </FlexBottomPanel>
    </>
  );
}

/**
 * canAdd is the same for all rows, since it depends on the total count and not on the amount of
 * this line.
 */
interface RowProps {
  line: ReservationTicketLine;
  canAdd: boolean;
  onChange: (amount: number) => void;
}

/**
 * The disabled buttons keep the amount in range: minus stops at 0, and plus at the shared limit.
 * The name is part of both accessibility labels, as several rows would otherwise have buttons that
 * sound alike.
 */
function TicketTypeRow({ line: { id, name, price, amount }, canAdd, onChange }: RowProps) {
  return (
    <Card padding={styleConsts.spacing12} style={styles.row}>
      <View style={flexStyles.flex1}>
        <Text variant="paragraphBold" numberOfLines={2}>
          {name}
        </Text>
        <Text testID={`Price-${id}`}>{toEuro(euroAmountToCents(price), true)}</Text>
      </View>
      <CounterButton
        icon={Icons.minus}
        accessibilityLabel={`Minus, ${name}`}
        disabled={amount === 0}
        onPress={() => onChange(amount - 1)}
        testID={`Minus-${id}`}
      />
      <Text variant="heading5" align="center" style={styles.amount} testID={`Amount-${id}`}>
        {amount}
      </Text>
      <CounterButton
        icon={Icons.plus}
        accessibilityLabel={`Plus, ${name}`}
        disabled={!canAdd}
        onPress={() => onChange(amount + 1)}
        testID={`Plus-${id}`}
      />
    </Card>
  );
}

/**
 * The minimum width keeps the buttons in their place when an amount goes from one digit to two, as
 * from 9 to 10.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  amount: { minWidth: 36 },
});
