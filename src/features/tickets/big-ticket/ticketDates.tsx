/*
 * Shows the dates of a big ticket: when an activated one expires, or when a purchase was made and
 * until which day it can be activated. Every caption and its date are joined by readAsOne into a
 * single stop for a screen reader, while FixedText draws the visible letters. Only the expiry
 * depends on the clock.
 */
import { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import { formatTime, toLocalString } from '@/app/formatting/dateTexts';
import { toMillis } from '@/app/time/toMillis';
import { Colors } from '@/design-system/colors/Colors';
import { useClockReading } from '@/design-system/hooks/useClockReading';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text, type TextProps } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import type { UnactivatedPurchase } from '../public/records/purchase';

/** It may run out while it is being shown. */
export function ActivatedTicketExpiresOn({ expiresOn }: { expiresOn: DateTime }) {
  const { isShortDevice, isShorterDevice } = deviceDimensions();
  // The very millisecond of expiresOn already counts as expired. Title and colour both hang on
  // this one answer, so they turn together.
  const hasExpired = useClockReading((now) => expiresOn.toMillis() <= now, toMillis({ seconds: 5 }));
  const title = hasExpired ? i18n.shop.myTickets.expiredOn : i18n.shop.ticketCarousel.expiresOn;
  const smallVariant = isShorterDevice ? 'captionBold' : 'labelBold';
  // The visible date is broken into separate texts, so a screen reader gets the whole of it as one
  // formatted value instead.
  return (
    <View {...readAsOne(title, toLocalString(expiresOn, DateTime.DATETIME_MED))}>
      <FixedText
        variant={isShortDevice ? smallVariant : 'paragraphBold'}
        color={hasExpired ? Colors.warningRed : undefined}
      >
        {title}
      </FixedText>
      <TicketDate time={expiresOn} />
    </View>
  );
}

/**
 * 5 March 2026 at 14:30 becomes three pieces in a row: a large 5, a small "March" above "2026",
 * and the time, large again.
 */
function TicketDate({ time }: { time: DateTime }) {
  const { isShortOrNarrowDevice } = deviceDimensions();
  const large = isShortOrNarrowDevice ? 'heading3' : 'heading2';
  const small = isShortOrNarrowDevice ? 'labelBold' : 'paragraphBold';
  // The line break keeps month and year in one text, so that the row lays them out as a single
  // piece.
  const monthOverYear = `${toLocalString(time, { month: 'long' })}\n${time.year}`;
  return (
    <View style={styles.date} testID="ticketDate">
      <FixedText variant={large}>{time.day}</FixedText>
      <FixedText variant={small} lineHeight={17}>
        {monthOverYear}
      </FixedText>
      <FixedText variant={large}>{formatTime(time)}</FixedText>
    </View>
  );
}

export function NotActivatedPurchaseActivateBefore({ purchase }: { purchase: UnactivatedPurchase }) {
  const { purchaseDate, activateOn } = i18n.shop.ticketCarousel;
  return (
    <View style={styles.pair}>
      <DateView label={purchaseDate} date={purchase.purchaseDate} />
      <DateView label={activateOn} date={purchase.lastFullDay} />
    </View>
  );
}

/**
 * The same text is drawn and handed to the screen reader, so the two can't drift apart. DATE_MED
 * leaves out the time of day.
 */
function DateView({ label, date }: { label: string; date: DateTime }) {
  const text = toLocalString(date, DateTime.DATE_MED);
  return (
    <View {...readAsOne(label, text)} style={styles.labelled}>
      <FixedText variant="paragraphBold">{label}</FixedText>
      <FixedText variant="heading5">{text}</FixedText>
    </View>
  );
}

/** Dates stand where an inspector looks for them, whatever the traveller's text size. */
function FixedText(props: TextProps) {
  // The fixed props come after the spread, so a caller can't undo them. A multiplier of 1 switches
  // off the system's font scaling.
  return <Text {...props} align="center" maxFontSizeMultiplier={1} />;
}

/**
 * Meant to be spread on the View around a caption and its date: accessible makes that View one
 * element, and the texts inside are no longer visited one by one.
 */
function readAsOne(label: string, text: string) {
  return { accessible: true, accessibilityLabel: label, accessibilityValue: { text } };
}

/**
 * In a pair, flex-end keeps the dates on one line when one label wraps and the other doesn't;
 * flexShrink is what lets a long label wrap.
 */
const styles = StyleSheet.create({
  date: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: styleConsts.spacing12 },
  pair: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    alignItems: 'flex-end',
    justifyContent: 'space-evenly',
    gap: styleConsts.spacing12,
  },
  labelled: { flexShrink: 1 },
});
