import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { openAddress } from '@/platform/address-opener/openAddress';
import { CheckInPicture } from './CheckInPicture';

/** Tells that one can travel with a bank card. */
export function OVPayCTA() {
  const { heading, text, button, link } = i18n.planner.journey.ovPayCTA;
  return (
    <View style={styles.block}>
      <CheckInPicture style={styles.picture} />
      <View style={styles.panel}>
        <Text variant="heading4" color={Colors.white} accessibilityRole="header">
          {heading}
        </Text>
        <Text color={Colors.white}>{text}</Text>
        <TextButton variant="secondaryInverse" text={button} onPress={() => openAddress(link)} style={styles.button} />
      </View>
    </View>
  );
}

const pictureHeight = 120;
const overlap = 44;

const styles = StyleSheet.create({
  block: { marginTop: 'auto', paddingTop: styleConsts.spacing16 },
  picture: { zIndex: 1, width: 180, height: pictureHeight, alignSelf: 'center', marginBottom: -overlap },
  panel: {
    gap: styleConsts.spacing12,
    padding: styleConsts.spacing24,
    paddingTop: overlap + styleConsts.spacing16,
    backgroundColor: Colors.squidInk,
  },
  button: { alignSelf: 'flex-start' },
});
