/*
 * Shows one linked card with its travel history, and lets the user filter that history by period
 * or download it. The period in use is either the one the user chose or the last four weeks, and
 * it goes to the dates bar, the list and both modals alike. Confirming the filter stores the
 * period and raises a counter, and the list receives both. The state belongs to one card, so the
 * parent gives this view a key per card.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { useToday } from '@/design-system/hooks/useToday';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import { DownloadTravelHistoryModal } from '../period/DownloadTravelHistoryModal';
import { fourWeeksUntil, isSamePeriod, type Period } from '../period/Period';
import { SelectedDatesBar } from '../period/SelectedDatesBar';
import { TravelHistoryFilterModal } from '../period/TravelHistoryFilterModal';
import type { Bearer } from '../public/bearers/Bearer';
import { MyBearerCard } from './MyBearerCard';
import { ScrollUpArea } from './ScrollUpArea';
import { TravelHistoryList } from './TravelHistoryList';

interface Filter {
  /** Until there is one, the period goes along with the days. */
  chosen?: Period;
  /**
   * Goes to the list as its attempt, because an unchanged period alone wouldn't show that the user
   * has applied it again.
   */
  timesApplied: number;
}

export function MyBearersView({ bearer, onRemove }: { bearer: Bearer; onRemove(): void }) {
  // Applying the same period again loads it again.
  const [{ chosen, timesApplied }, setFilter] = useState<Filter>({ timesApplied: 0 });
  const lastWeeks = fourWeeksUntil(useToday());
  const period = chosen ?? lastWeeks;
  // A single value for both modals, so they can't be open together; undefined means that neither
  // is.
  const [modal, setModal] = useState<'filter' | 'download'>();
  // Applying exactly the last four weeks stores no period, so the default keeps moving along
  // instead of being fixed to today's dates. Doing so twice leaves chosen undefined, while
  // timesApplied goes from 0 to 1 to 2.
  const applyPeriod = (applied: Period) =>
    setFilter({ chosen: isSamePeriod(applied, lastWeeks) ? undefined : applied, timesApplied: timesApplied + 1 });
  const closeModal = () => setModal(undefined);
  const texts = i18n.screens.emv.myBearers;

  // Each modal is mounted only while it is open and so starts from the period then in use. The
  // download modal gets no onConfirm, so a period picked there doesn't change the filter.
  return (
    <View style={flexStyles.flex1} testID="my-bearers">
      <SelectedDatesBar period={period} onPress={() => setModal('filter')} />
      <ScrollUpArea>
        <View style={styles.top}>
          <Text variant="heading4" accessibilityRole="header">
            {texts.title}
          </Text>
          <MyBearerCard bearer={bearer} onRemove={onRemove} />
          <View style={styles.historyHeading}>
            <Text variant="heading5" accessibilityRole="header" numberOfLines={2} style={styles.historyTitle}>
              {`${texts.history.travelHistoryFrom} ${bearer.name}`}
            </Text>
            <TextButton variant="outline" size="small" text="Download" onPress={() => setModal('download')} />
          </View>
        </View>
        <TravelHistoryList bearer={bearer} period={period} attempt={timesApplied} />
      </ScrollUpArea>
      {modal === 'filter' && (
        <TravelHistoryFilterModal bearer={bearer} initialPeriod={period} onConfirm={applyPeriod} onClose={closeModal} />
      )}
      {modal === 'download' && (
        <DownloadTravelHistoryModal bearer={bearer} initialPeriod={period} onClose={closeModal} />
      )}
    </View>
  );
}

/**
 * The title takes the width that the button leaves, but at least 180. Where that doesn't fit
 * beside the button, the button wraps to the next line.
 */
const styles = StyleSheet.create({
  top: { gap: styleConsts.spacing12, padding: styleConsts.spacing16, paddingBottom: styleConsts.spacing12 },
  historyTitle: { flex: 1, minWidth: 180 },
  historyHeading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: styleConsts.spacing12,
    marginTop: styleConsts.spacing12,
  },
});
