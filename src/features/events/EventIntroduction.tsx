/*
 * Shows the head of an event page: the logo, if there is one, beside the title and a description
 * of at most three lines. The texts are white, so the parent has to supply a darker background.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { EventPicture, isSvg } from './public/EventPicture';
import type { LocationsEventPage } from './public/locationsEventPage';

/**
 * Only an SVG logo gets black behind it; a bitmap is drawn without. The text column takes the
 * width that the fixed logo leaves, or the whole row when there is no logo.
 */
export function EventIntroduction({ page: { logo, title, descriptionOnEventPage } }: { page: LocationsEventPage }) {
  return (
    <View style={styles.row}>
      {logo && <EventPicture address={logo} style={[styles.logo, isSvg(logo) && styles.onBlack]} />}
      <View style={flexStyles.flex1}>
        <Text variant="heading3" accessibilityRole="header" color={Colors.white}>
          {title}
        </Text>
        <Text variant="label" color={Colors.white} numberOfLines={3}>
          {descriptionOnEventPage}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing16 },
  logo: { width: 100, height: 100, borderRadius: 6 },
  onBlack: { backgroundColor: Colors.black },
});
