import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { RouteCircle } from '@/design-system/route-line/RouteCircle';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

// What the phone's own settings say, in its two languages; the row to press stands out.
const screens = {
  permissions: {
    nl: { title: 'App-info', rows: ['Meldingen', 'Rechten', 'Opslag'], pressed: 1 },
    en: { title: 'App info', rows: ['Notifications', 'Permissions', 'Storage'], pressed: 1 },
  },
  location: {
    nl: { title: 'App-rechten', rows: ['Camera', 'Locatie', 'Meldingen'], pressed: 1 },
    en: { title: 'App permissions', rows: ['Camera', 'Location', 'Notifications'], pressed: 1 },
  },
  whileInUse: {
    nl: {
      title: 'Locatierecht',
      rows: ['Alleen toestaan tijdens gebruik van de app', 'Altijd vragen', 'Niet toestaan'],
      pressed: 0,
    },
    en: {
      title: 'Location permission',
      rows: ['Allow only while using the app', 'Ask every time', 'Don’t allow'],
      pressed: 0,
    },
  },
};

/** A drawing of one of the phone's settings screens. */
export function SettingsPicture({ step }: { step: keyof typeof screens }) {
  const { title, rows, pressed } = screens[step][i18n.getLanguage()];
  return (
    <View style={styles.phone} accessible accessibilityRole="image" accessibilityLabel={`${title}: ${rows[pressed]}`}>
      <Text variant="labelBold">{title}</Text>
      {rows.map((row, position) => (
        <View key={row} style={[styles.row, position === pressed && styles.pressed]}>
          <RouteCircle size="small" color={position === pressed ? Colors.royalBlue : Colors.dolphinGrey} />
          <Text variant={position === pressed ? 'labelBold' : 'label'} style={styles.text}>
            {row}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  phone: {
    gap: styleConsts.spacing4,
    padding: styleConsts.spacing12,
    borderWidth: 1,
    borderColor: Colors.dolphinGrey,
    borderRadius: styleConsts.borderRadius16,
    backgroundColor: Colors.grey,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing12,
    padding: styleConsts.spacing8,
    borderWidth: 2,
    borderColor: Colors.transparent,
    borderRadius: styleConsts.borderRadius8,
  },
  pressed: { borderColor: Colors.royalBlue, backgroundColor: Colors.white },
  text: { flexShrink: 1 },
});
