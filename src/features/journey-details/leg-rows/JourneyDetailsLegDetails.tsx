import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { OccupancyIcon } from '@/features/planner/public/summary/OccupancyIcon';
import { i18n } from '@/localisation/v2/i18n';
import { describeLeg, getDurationAndStopoversText } from '../legs/describeLeg';
import type { LegDescription } from '../legs/legDescription';
import type { LegProps } from '../legs/mapToLegProps';

interface Props {
  leg: LegDescription & Pick<LegProps, 'isCancelled' | 'crowdingIndicator'>;
}

export function JourneyDetailsLegDetails({ leg }: Props) {
  if (leg.isCancelled) {
    return (
      <Text variant="labelBold" color={Colors.warningRed} testID="cancelled-leg">
        {i18n.planner.journeyLeg.cancelled}
      </Text>
    );
  }
  const { kind, title, appendix } = describeLeg(leg);
  return (
    <View style={styles.column}>
      <View style={styles.title}>
        <Text variant="labelBold">{title}</Text>
        {appendix ? (
          <Text variant="label" numberOfLines={2}>
            {appendix}
          </Text>
        ) : null}
      </View>
      {kind === 'ride' && (
        <View style={styles.ride}>
          <Text variant="label" style={styles.duration}>
            {getDurationAndStopoversText(leg)}
          </Text>
          <OccupancyIcon occupancy={leg.crowdingIndicator} style={iconSizeStyles.extraLarge} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexShrink: 1 },
  title: { flexDirection: 'row', flexWrap: 'wrap', columnGap: styleConsts.spacing4 },
  ride: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: styleConsts.spacing8 },
  duration: { flexShrink: 1 },
});
