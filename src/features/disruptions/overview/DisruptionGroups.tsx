/*
 * Holds the building blocks of the disruptions overview: a column, a header for each group and the
 * two kinds of group. A group turns its disruptions into cards, or shows a block with a message
 * when none are left. The transport group applies the filter itself, while the conveyance group
 * expects a list that has already been filtered.
 */
import type { PropsWithChildren } from 'react';
import type { ColorValue } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetter } from '@/app/formatting/texts';
import type { ConveyanceDisruption, TransportDisruption } from '@/app/travel-information/disruption';
import type { TransportType } from '@/app/travel-information/transportType';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { describeExits } from '../disruptionTexts';
import { DisruptionCard } from './DisruptionCard';
import { shouldIncludeDisruption } from './disruptionRules';
import { NoDisruptionsBlock } from './messages';

/** The column of groups, which fills the list when that is short. */
export function DisruptionGroups({ children }: PropsWithChildren) {
  return <View style={styles.groups}>{children}</View>;
}

interface HeaderProps {
  title: string;
  icon?: IconComponent;
  /**
   * Colours the badge behind the icon, so it has no effect without one.
   */
  backgroundColorIcon?: ColorValue;
}

/**
 * The icon is renamed with a capital because JSX takes a lower-case tag for a built-in element.
 */
export function DisruptionGroupHeader({ title, icon: Icon, backgroundColorIcon }: HeaderProps) {
  return (
    <View style={styles.header}>
      {Icon && (
        <View style={[styles.badge, { backgroundColor: backgroundColorIcon }]}>
          <Icon fill={Colors.white} style={iconSizeStyles.small} />
        </View>
      )}
      <Text variant="heading5" accessibilityRole="header" numberOfLines={3} style={flexStyles.flex1}>
        {capitalizeFirstLetter(title)}
      </Text>
    </View>
  );
}

interface TransportGroupProps {
  disruptions: TransportDisruption[];
  excludedTransportTypes?: TransportType[];
  /**
   * Off unless asked for. A disruption with both dates then shows its end alone, and with this on
   * it shows "start - end".
   */
  includeStartDate?: boolean;
}

export function CurrentTransportDisruptionsGroup(props: TransportGroupProps) {
  const { disruptions, excludedTransportTypes, includeStartDate = false } = props;
  // The exclusions are passed on even when undefined, so the rule itself settles what a group
  // without a filter shows.
  const included = disruptions.filter((disruption) => shouldIncludeDisruption(disruption, excludedTransportTypes));
  // The flag tells an empty list from one that the filter has emptied: with five disruptions that
  // are all excluded it is true, with none to begin with it is false.
  if (included.length === 0)
    return <NoDisruptionsBlock hasAnyDisruptions={disruptions.length > 0} testID="no-disruptions" />;
  return (
    <View style={styles.cards}>
      {included.map(({ key, title, affectedLines, startDate, endDate, lastUpdated }) => (
        <DisruptionCard
          key={key}
          id={key}
          title={title}
          lines={affectedLines}
          startDate={includeStartDate ? startDate : undefined}
          endDate={endDate}
          lastUpdated={lastUpdated}
        />
      ))}
    </View>
  );
}

/**
 * The caller has already applied the filter and the search, so an empty list here says nothing
 * about why it is empty, and the block gets no flag. No start date is passed to the cards either,
 * which leaves them the end date or no duration.
 */
export function CurrentConveyanceDisruptionsGroup({ disruptions }: { disruptions: ConveyanceDisruption[] }) {
  if (disruptions.length === 0) return <NoDisruptionsBlock />;
  return (
    <View style={styles.cards}>
      {disruptions.map((outage) => {
        // Undefined for an outage without exits, which also leaves the description undefined.
        // Exits named A and B give the title followed by ": A, B".
        const exits = describeExits(outage);
        return (
          <DisruptionCard
            key={outage.id}
            id={outage.id}
            title={outage.title}
            description={exits && `${exits.title}: ${exits.description}`}
            lines={outage.lines}
            endDate={outage.endDate}
            lastUpdated={outage.lastUpdated}
          />
        );
      })}
    </View>
  );
}

/**
 * The space between a header and its cards comes from the top margin of the cards, and the larger
 * gap between groups from the column.
 */
const styles = StyleSheet.create({
  groups: {
    flexGrow: 1,
    gap: styleConsts.spacing24,
    paddingHorizontal: styleConsts.spacing16,
    paddingTop: styleConsts.spacing24,
    paddingBottom: styleConsts.screenBottomPadding,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8 },
  badge: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: styleConsts.borderRadius4,
  },
  cards: { marginTop: styleConsts.spacing16, gap: styleConsts.spacing8 },
});
