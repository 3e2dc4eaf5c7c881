import { StyleSheet, View } from 'react-native';
import { MenuDragButton } from '@/design-system/menu/MenuDragButton';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { RouteMark } from '../public/form/RouteMark';

interface RouteMenuItemProps {
  testID: string;
  fromLabel: string;
  toLabel: string;
  onPress: () => void;
}

export function RouteMenuItem({ fromLabel, toLabel, ...row }: RouteMenuItemProps) {
  return (
    <MenuDragButton
      {...row}
      dragAccessibilityLabel={`${i18n.menu.myRoutes.drag}: ${fromLabel} - ${toLabel}`}
      label={
        <View style={menuStyles.shrinkIfNeeded}>
          <RouteEnd type="from" name={fromLabel} />
          <RouteEnd type="to" name={toLabel} />
        </View>
      }
    />
  );
}

function RouteEnd({ type, name }: { type: 'from' | 'to'; name: string }) {
  return (
    <View style={styles.end}>
      <RouteMark type={type} />
      <Text variant="labelBold" style={styles.name}>
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  end: { flexDirection: 'row', gap: styleConsts.spacing16, paddingLeft: styleConsts.spacing4 },
  name: { flexShrink: 1, paddingVertical: styleConsts.spacing4 },
});
