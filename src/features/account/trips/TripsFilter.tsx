/*
 * Draws the header of the trips list, with a dropdown for the card and two date fields for the
 * period. It holds no state: each choice is reported to the parent, which passes the new values
 * back in. The lists of choices and the date limits are worked out afresh on every render.
 */
import { DateTime } from 'luxon';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { DateFieldWithPicker } from '@/design-system/form/DateFieldWithPicker';
import { Dropdown } from '@/design-system/form/Dropdown';
import { BrandGradientView } from '@/design-system/screens/BrandGradientView';
import { flexStyles } from '@/design-system/style/flexStyles';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import type { MijnVelunoCardProduct } from '../public/records/cardProduct';
import { accountStyles } from '../views/accountStyles';
import { describeCard } from '../views/accountTexts';
import type { Period } from './period';

interface Props {
  flexCards: MijnVelunoCardProduct[];
  cardProductId: string | undefined;
  onCardChange: (cardProductId: string) => void;
  /**
   * The ends are independent of each other here: from may be set later than to, and the parent
   * deals with that.
   */
  period: Period;
  /** With the day that was chosen. */
  onPeriodChange: (days: Partial<Period>) => void;
}

export function TripsFilter({ flexCards, cardProductId, onCardChange, period, onPeriodChange }: Props) {
  const { filter, ovChipcardPlaceholder } = i18n.screens.mijnVeluno.myTravelHistory;
  // Days from 1 January 2000 up to the last day of the current year can be picked, so a period may
  // end in the future.
  const limits = { minDate: DateTime.local(2000, 1, 1), maxDate: DateTime.now().endOf('year') };
  // By product, since one card can hold two.
  const choices = flexCards.map((card) => ({
    key: card.cardProductId,
    value: card.cardProductId,
    label: describeCard(card.engravedCardId, card.productDescription),
  }));

  // A picked day is stretched to its edge before it is reported: from becomes 00:00 and to becomes
  // the last millisecond of the day. Each field sends its own end alone, so the parent can merge
  // it with the other.
  return (
    <BrandGradientView style={accountStyles.card} testID="MijnVelunoTripsScreen">
      <FilterField label={filter.ovChipcard}>
        <Dropdown
          items={choices}
          selectedValue={cardProductId}
          onChange={({ value }) => onCardChange(value)}
          placeholder={ovChipcardPlaceholder}
          numberOfLines={2}
        />
      </FilterField>
      <FilterField label={filter.fromDate}>
        <DateFieldWithPicker
          {...limits}
          date={period.from}
          onDateChange={(date) => onPeriodChange({ from: date.startOf('day') })}
          testID="from-date"
        />
      </FilterField>
      <FilterField label={filter.toDate}>
        <DateFieldWithPicker
          {...limits}
          date={period.to}
          onDateChange={(date) => onPeriodChange({ to: date.endOf('day') })}
          testID="to-date"
        />
      </FilterField>
    </BrandGradientView>
  );
}

/**
 * Puts a label above a control and gives the same label to the group around it, so that assistive
 * technology can tell what the control belongs to.
 */
function FilterField({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View role="group" aria-label={label} style={flexStyles.gap4}>
      <Text variant="labelBold" color={Colors.white}>
        {label}
      </Text>
      {children}
    </View>
  );
}
