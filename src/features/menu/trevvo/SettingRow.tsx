/*
 * Draws one setting as a row with an icon, a label and a switch. It keeps no state: the switch
 * shows the value it is given and reports a change through onValueChange, so the caller has to
 * pass the new value back.
 */
import { StyleSheet, type SwitchProps, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Switch } from '@/design-system/form/Switch';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

/**
 * The test id goes on the row and not on the switch inside it.
 */
interface Props extends Pick<SwitchProps, 'value' | 'onValueChange' | 'testID'> {
  icon: IconComponent;
  label: string;
}

/**
 * The icon is renamed because JSX takes a lowercase tag for a built-in element and not for a
 * component.
 */
export function SettingRow({ icon: Icon, label, value, onValueChange, testID }: Props) {
  return (
    <View style={styles.row} testID={testID}>
      <Icon fill={Colors.squidInk} style={iconSizeStyles.large} />
      <Text variant="paragraphBold" style={flexStyles.flex1}>
        {label}
      </Text>
      <Switch
        value={value}
        onValueChange={onValueChange}
        accessibilityLabel={label}
        trackColor={{ false: Colors.dolphinGrey, true: Colors.deepOcean }}
        ios_backgroundColor={value ? Colors.deepOcean : Colors.grey}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing12, minHeight: 48 },
});
