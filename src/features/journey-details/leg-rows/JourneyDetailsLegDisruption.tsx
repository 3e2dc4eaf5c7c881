import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { GetDisruptionAlert, IsVelunoLeg } from '@/app/travel-information/legDisruptions';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { LineSegment } from '@/design-system/route-line/segments';
import { flexStyles } from '@/design-system/style/flexStyles';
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
  const Content = IsVelunoLeg(leg.operatorName) ? VelunoDisruption : Disruption;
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
        <View style={[styles.text, index > 0 && styles.further]}>
          <Content leg={leg.id} disruptionText={message} />
        </View>
      }
    />
  ));
}

interface ContentProps {
  leg: LegProps['id'];
  disruptionText: string;
}

/** Of our own lines the disruptions screen tells more. */
function VelunoDisruption({ leg, disruptionText }: ContentProps) {
  const { planner } = useAppNavigator();
  return (
    <View testID={`leg-${leg}-veluno-disruption`}>
      <Pressable
        onPress={() => planner.navigateToDisruptions()}
        accessibilityLabel={`${disruptionText} ${i18n.planner.openDisruptionsPressable.accessibilityLabelShort}`}
        style={styles.link}
        testID="open-disruptions-pressable"
      >
        <Text variant="labelBold" color={Colors.superDarkOrange} numberOfLines={4} style={flexStyles.flex1}>
          {disruptionText}
        </Text>
        <Icons.chevronRight fill={Colors.superDarkOrange} style={iconSizeStyles.small} />
      </Pressable>
    </View>
  );
}

function Disruption({ leg, disruptionText }: ContentProps) {
  return (
    <Text variant="labelBold" color={Colors.superDarkOrange} testID={`leg-${leg}-disruption`}>
      {disruptionText}
    </Text>
  );
}

const styles = StyleSheet.create({
  icon: { padding: styleConsts.spacing8 },
  text: { paddingRight: styleConsts.spacing12, paddingBottom: styleConsts.spacing8 },
  further: { paddingTop: styleConsts.spacing8 },
  link: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8, minHeight: 40 },
});
