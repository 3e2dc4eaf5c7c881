/*
 * Groups the found lines of one transport type in a card: a header with icon and name, then a
 * wrapping row of labels that can each be pressed to open the line's route. The card's own
 * transport type decides the header, the spoken names and the navigation, while a label is drawn
 * with the type of its line.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatToLineTransportString, transportTypeText } from '@/app/formatting/lineNames';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import type { TransportType } from '@/app/travel-information/transportType';
import { Card } from '@/design-system/cards/Card';
import { OperatorLinesLabel } from '@/design-system/cards/OperatorLinesLabel';
import { Colors } from '@/design-system/colors/Colors';
import { TransportTypeIcon } from '@/design-system/icons/TransportTypeIcon';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import type { TransportTypeLineProps } from './searchResult';

interface Props {
  transportType: TransportType;
  /**
   * An empty list would leave a card with just its header.
   */
  lines: TransportTypeLineProps[];
  style?: StyleProp<ViewStyle>;
}

export function TransportTypeWithLinesCard({ transportType, lines, style }: Props) {
  const navigator = useAppNavigator();

  // Splits off operatorCode because the route screen expects it under the name dataOwnerCode; the
  // line's other fields travel along unchanged.
  function openLine({ operatorCode, ...line }: TransportTypeLineProps) {
    // A line with an empty operator code stays visible but does nothing when pressed.
    // transportType comes after the spread, so the card's type wins over the one in the line.
    if (operatorCode) navigator.navigateToLineRouteScreen({ ...line, transportType, dataOwnerCode: operatorCode });
  }

  // The key combines operator, type and planning number, since a planning number by itself need
  // not be unique across operators. The spoken label adds the operator's name to the line's, which
  // the visible label receives only as a code.
  return (
    <Card padding={styleConsts.spacing12} style={[flexStyles.gap8, style]}>
      <View style={styles.header}>
        <TransportTypeIcon transportType={transportType} fill={Colors.squidInk} style={iconSizeStyles.extraLarge} />
        <Text variant="paragraphBold" numberOfLines={1} accessibilityRole="header">
          {transportTypeText(transportType)}
        </Text>
      </View>
      <View style={styles.lines}>
        {lines.map((line) => (
          <PressableWithOnPressedStyle
            key={`${line.operatorCode}-${line.transportType}-${line.linePlanningNumber}`}
            onPress={() => openLine(line)}
            onPressedStyle={styles.pressed}
            hitSlop={styleConsts.spacing4}
            accessibilityLabel={`${formatToLineTransportString(line.lineName, transportType)}, ${line.operatorName}`}
          >
            <OperatorLinesLabel
              transportType={line.transportType}
              operatorCode={line.operatorCode}
              lineNames={[line.lineName]}
            />
          </PressableWithOnPressedStyle>
        ))}
      </View>
    </Card>
  );
}

/**
 * Wrapping lets a long list of lines continue on the next row instead of running off the card.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8 },
  lines: { flexDirection: 'row', flexWrap: 'wrap', gap: styleConsts.spacing8 },
  pressed: { opacity: 0.6 },
});
