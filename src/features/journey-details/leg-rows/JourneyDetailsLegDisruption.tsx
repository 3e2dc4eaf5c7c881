import { StyleSheet, View } from 'react-native';
import { GetDisruptionAlert } from '@/app/travel-information/legDisruptions';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { LineSegment } from '@/design-system/route-line/segments';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import type { LegProps } from '../legs/mapToLegProps';
import { JourneyDetailsLegRowTemplate } from './JourneyDetailsLegRowTemplate';

export function JourneyDetailsLegDisruption({ leg }: { leg: LegProps }) {
  const alerts = GetDisruptionAlert({
    disruptions: leg.disruptions,
    operatorName: leg.operatorName ?? '',
    language: i18n.getLanguage(),
    emptyDisruptionMessage: i18n.planner.disruptions.disruptionMessageEmptyError,
  });
  return alerts.map(({ message }, index) => (
    <JourneyDetailsLegRowTemplate
      key={`disruption-row-${index}`}
      timeColumn={
        <View style={styles.icon}>
          <Icons.delay fill={Colors.attentionOrange} style={iconSizeStyles.large} />
        </View>
      }
      routeIllustrationColumn={<LineSegment />}
      detailsColumn={
        <View style={[styles.text, index > 0 && styles.further]} testID={`leg-${leg.id}-disruption`}>
          <Text variant="labelBold" color={Colors.superDarkOrange}>
            {message}
          </Text>
        </View>
      }
    />
  ));
}

const styles = StyleSheet.create({
  icon: { padding: styleConsts.spacing8 },
  text: { paddingRight: styleConsts.spacing12, paddingBottom: styleConsts.spacing8 },
  further: { paddingTop: styleConsts.spacing8 },
});
