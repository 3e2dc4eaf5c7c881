/*
 * Shows the legs of a journey in a row, each with its icon and minutes, and ends with a count of
 * those that did not fit.
 */
import { StyleSheet, View } from 'react-native';
import type { JourneyLeg } from '@/app/travel-information/journey';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { TransportTypeIcon } from '@/design-system/icons/TransportTypeIcon';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

const maximumShown = 3;

/** The first few movements of a journey. */
export function JourneyLegsStrip({ legs }: { legs: JourneyLeg[] }) {
  // Filtered before the cut, so that a leg with a special action neither takes one of the three
  // places nor adds to the count.
  const movements = legs.filter(({ specialLegAction }) => specialLegAction === 'None');
  const shown = movements.slice(0, maximumShown);
  // Five legs of which one is special give 4 movements, 3 shown and 1 more. With three or fewer
  // movements this is 0, and the dots, the count and the chevron after the last leg are left out.
  const more = movements.length - shown.length;
  return (
    <View style={styles.strip}>
      {shown.map(({ modalityModel, durationInMinutes }, position) => (
        <View key={position} style={styles.leg}>
          <TransportTypeIcon transportType={modalityModel.transportType} style={iconSizeStyles.normal} />
          <Text variant="labelBold">
            {durationInMinutes} {i18n.time.minutes.minutesShort}
          </Text>
          {(position < shown.length - 1 || more > 0) && <Icons.chevronRight style={styles.chevron} />}
        </View>
      ))}
      {more > 0 && (
        <>
          <Text variant="labelBold">...</Text>
          <Text variant="labelBold" style={styles.more}>
            + {more}
          </Text>
        </>
      )}
    </View>
  );
}

/**
 * The automatic margin pushes the count to the far end of its line.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: styleConsts.spacing4,
    paddingHorizontal: styleConsts.spacing12,
    paddingVertical: styleConsts.spacing8,
    borderRadius: styleConsts.borderRadius4,
    backgroundColor: Colors.clearBlue,
  },
  leg: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing4 },
  chevron: { width: 10, height: 10 },
  more: { marginLeft: 'auto' },
});
