/*
 * Asks for the day of a visit and, if there are any, for one of its time slots. The availability
 * of the coming weeks is loaded once per venue as a query, and visitChoiceOf combines it with the
 * visitor's picks and the current time. What comes out of that fills the dropdowns, and its entry
 * is what the button hands to onComplete. Until there is an entry, the button stays disabled.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { toLocalString } from '@/app/formatting/dateTexts';
import { useService } from '@/app/registry/useService';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Dropdown, type DropdownProps } from '@/design-system/form/Dropdown';
import { useCurrentTime } from '@/design-system/hooks/useCurrentTime';
import { QueryView } from '@/design-system/query-view/QueryView';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { FlexBottomPanel } from '../FlexBottomPanel';
import { pageStyles } from '../pageStyles';
import { type Availability, isPeriod } from '../public/attractions/availability';
import type { MultiTicketingProduct } from '../public/attractions/multiTicketingProduct';
import { MultiTicketingService } from '../public/ticketing/MultiTicketingService';
import { SpinnerScreen } from '../SpinnerScreen';
import { useOffer } from './useOffer';
import { type Picked, visitChoiceOf } from './visitChoice';

interface Props {
  product: MultiTicketingProduct;
  onComplete: (availability: Availability) => void;
}

/**
 * Added to today for the end of the range that is asked for: on 1 March it runs up to 31 March.
 */
const daysAhead = 30;

/** The day of the visit and, where the venue has them, its time slot. */
export function Step1({ product, onComplete }: Props) {
  const service = useService(MultiTicketingService);
  const offer = useOffer(['availability', product.id], () => {
    // Taken inside the loader, so that a load after midnight starts from the new day.
    const today = DateTime.now();
    return service.getAvailability(product.id, today.toISODate(), today.plus({ days: daysAhead }).toISODate());
  });
  // Empty until the offer is in. The choice is worked out on each render all the same, since the
  // useCurrentTime hook in that call may not be skipped.
  const entries = offer.data ?? [];
  // Holds just what the visitor picked. The day, slots and entry in use are derived from it anew
  // on each render, so they follow when the offer or the time changes.
  const [picked, setPicked] = useState<Picked>({});
  const { days, day, slots, entry } = visitChoiceOf(entries, picked, useCurrentTime({ minutes: 1 }));
  const texts = i18n.shop.multiTicketing.modal.step1;

  // Picking a day replaces the whole of picked, which drops the time slot of the day before;
  // picking a slot stores it with the day now shown. The name goes into the prompt through a
  // function because replace would give a "$" sequence in a plain string a special meaning.
  return (
    <QueryView query={offer} waiting={<SpinnerScreen />} style={lumoraStyles.cardWithMargin}>
      {() => (
        <>
          <ScrollView contentContainerStyle={pageStyles.content}>
            <Text variant="heading4" accessibilityRole="header">
              {texts.questionPrompt.replace('VALUE', () => product.name)}
            </Text>
            {days.length === 0 ? (
              <Text>{texts.noTicketsAvailable}</Text>
            ) : (
              <Field
                label={texts.date}
                items={days.map(dayItem)}
                selectedValue={day}
                onChange={({ value }) => setPicked({ day: value })}
              />
            )}
            {days.length > 0 && isPeriod(entries[0]) && <Text variant="label">{texts.infoText.period}</Text>}
            {slots && (
              <Field
                label={texts.timeslot}
                items={slots.map(slotItem)}
                selectedValue={entry?.timeslot}
                onChange={({ value }) => setPicked({ day, timeslot: value })}
              />
            )}
          </ScrollView>
          <FlexBottomPanel>
            <TextButton
              variant="primary"
              text={texts.continue}
              disabled={!entry}
              onPress={() => entry && onComplete(entry)}
              testID="continueStep1"
            />
          </FlexBottomPanel>
        </>
      )}
    </QueryView>
  );
}

/**
 * The visible label is hidden from screen readers, as the dropdown gets the same label and would
 * have it read twice.
 */
function Field({ label, ...dropdown }: DropdownProps & { label: string }) {
  return (
    <>
      <Text variant="labelBold" style={pageStyles.apart} aria-hidden>
        {label}
      </Text>
      <Dropdown {...dropdown} label={label} placeholder=" " />
    </>
  );
}

/**
 * The value remains the ISO day that the entries are matched by, and only the label is put in the
 * local form.
 */
function dayItem(day: string) {
  return { key: day, value: day, label: toLocalString(DateTime.fromISO(day), DateTime.DATE_FULL) };
}

/**
 * A slot with amount 0 stays in the list but can't be picked, so visitors see that the time exists
 * and is sold out.
 */
function slotItem({ timeslot = '', amount }: Availability) {
  const extraValue = `${i18n.shop.multiTicketing.modal.step1.ticketsAvailable}: ${amount}`;
  return { key: timeslot, value: timeslot, label: timeslot, extraValue, isDisabled: !amount };
}
