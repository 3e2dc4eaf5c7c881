import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../colors/Colors';
import { TransportTypeIcon, type TransportTypeIconProps } from '../icons/TransportTypeIcon';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { styleConsts } from '../style/styleConsts';
import { Text } from '../typography/Text';
import { Card } from './Card';

export interface OperatorLinesLabelProps {
  transportType: TransportTypeIconProps['transportType'];
  lineNames: string[];
  operatorCode?: string;
  style?: StyleProp<ViewStyle>;
  lineNameBoxStyle?: StyleProp<ViewStyle>;
}

export function OperatorLinesLabel({
  transportType,
  lineNames,
  operatorCode,
  style,
  lineNameBoxStyle,
}: OperatorLinesLabelProps) {
  return (
    <Card backgroundColor={Colors.heavenBlue} padding={styleConsts.spacing4} style={[styles.label, style]}>
      <TransportTypeIcon transportType={transportType} fill={Colors.squidInk} style={styles.icon} />
      {operatorCode && (
        <Text variant="labelBold" numberOfLines={2} style={styles.operator}>
          {operatorCode}
        </Text>
      )}
      <View style={styles.lines}>
        {lineNames.map((name, index) => (
          <Card key={index} style={[styles.line, lineNameBoxStyle]}>
            <Text variant="labelBold" lineHeight={styleConsts.lineHeight14} align="center">
              {name}
            </Text>
          </Card>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center' },
  icon: { ...iconSizeStyles.large, marginHorizontal: styleConsts.spacing4 },
  operator: { marginLeft: styleConsts.spacing4, marginRight: styleConsts.spacing8 },
  lines: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, gap: styleConsts.spacing4 },
  line: { minWidth: 30, alignItems: 'center', justifyContent: 'center' },
});
