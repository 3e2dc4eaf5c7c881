/*
 * Builds the other maker's page: an animation above, then the text with its link and the logo at
 * the very bottom.
 */
import { StyleSheet, View } from 'react-native';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { MakerText } from './MakerText';
import { VarendalAnimation, VarendalLogo } from './varendalPictures';

export function AboutVarendal() {
  return (
    <View testID="aboutVarendal" style={flexStyles.grow1}>
      <View style={styles.upper}>
        <VarendalAnimation />
      </View>
      <View style={styles.lower}>
        <MakerText {...i18n.menu.customerSupport.about.varendal} />
        <View style={styles.bottom}>
          <VarendalLogo />
        </View>
      </View>
    </View>
  );
}

/**
 * The spare height is split 3 to 7: of 200 points the upper part gets 60 and the lower 140. The
 * auto margin takes up what is left in the lower part and so pushes the logo down.
 */
const styles = StyleSheet.create({
  upper: { flexGrow: 3, alignItems: 'center', justifyContent: 'center' },
  lower: { flexGrow: 7, alignItems: 'center', gap: styleConsts.spacing24 },
  bottom: { marginTop: 'auto' },
});
