import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { BoxCenteredIcon } from '@/design-system/icons/BoxCenteredIcon';
import { Icons } from '@/design-system/icons/Icons';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

const spaceBesideCells = 48;

export function IconsTestScreen() {
  const { width } = useWindowDimensions();
  return (
    <ScrollViewScreen isTextOnly contentContainerStyle={styles.cells}>
      {Object.entries(Icons).map(([name, icon]) => (
        <View key={name} style={[styles.cell, { width: (width - spaceBesideCells) / 2 }]}>
          <View style={styles.bounds}>
            <BoxCenteredIcon icon={icon} fill={Colors.squidInk} style={iconSizeStyles.extraLarge} />
          </View>
          <Text variant="labelBold" style={styles.name}>
            {name}
          </Text>
        </View>
      ))}
    </ScrollViewScreen>
  );
}

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', flexWrap: 'wrap', gap: styleConsts.spacing16, padding: styleConsts.spacing16 },
  cell: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8 },
  bounds: { backgroundColor: Colors.white, borderWidth: 0.25, borderColor: Colors.squidInk },
  name: { flexShrink: 1 },
});
