/*
 * Lists the opening hours of a facility, one row for each entry, in the order of the week that
 * compareDays defines.
 */
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetter } from '@/app/formatting/texts';
import { compareDays, getWeekdayTranslation } from '@/app/formatting/weekdays';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import type { ServiceHour } from '../facilities/MaasLocation';
import { DetailsCard } from './DetailsCard';

export function MaasDetailsServiceHours({ serviceHours }: { serviceHours: ServiceHour[] }) {
  // Copied first, since sort would otherwise reorder the array inside the location. Two entries
  // for one day keep their incoming order.
  const week = [...serviceHours].sort((a, b) => compareDays(a.dayOfWeek, b.dayOfWeek));
  // Keyed by position, because a day can occur more than once and is no unique key.
  return (
    <DetailsCard title={i18n.map.maasDetails.openingHours} testID="maas-service-hours">
      {week.map(({ dayOfWeek, startTime, endTime }, position) => (
        <View key={position} style={styles.row}>
          <Text variant="label" numberOfLines={1} style={styles.day}>
            {capitalizeFirstLetter(getWeekdayTranslation(dayOfWeek))}
          </Text>
          <Text variant="labelBold">{[startTime, endTime].join(' - ')}</Text>
        </View>
      ))}
    </DetailsCard>
  );
}

/**
 * The day has a fixed share of the width, so the times line up under each other whatever the
 * length of its name.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: styleConsts.spacing8 },
  day: { width: '30%' },
});
