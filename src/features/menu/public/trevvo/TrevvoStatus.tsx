/*
 * Shows whether Trevvo is on, as an icon and a word in one colour. It reads the store directly, so
 * it follows the switch wherever that is changed.
 */
import { View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { voveVudaStore } from './voveVudaStore';

export function TrevvoStatus() {
  // Only the switch counts here. Trevvo can read as on while a permission is missing; `warningsOf`
  // is what tells of that.
  const isOn = useAppSelector(useService(voveVudaStore).selectors.trevvoEnabled);
  const Icon = isOn ? Icons.circledCheckmark : Icons.circledMinus;
  const color = isOn ? Colors.accessGreen : Colors.superDarkOrange;
  return (
    <View style={[flexStyles.row, flexStyles.alignCenter, flexStyles.gap4]}>
      <Icon fill={color} style={iconSizeStyles.large} />
      <Text variant="paragraphBold" color={color}>
        {i18n.voveVuda.status[isOn ? 'on' : 'off']}
      </Text>
    </View>
  );
}
