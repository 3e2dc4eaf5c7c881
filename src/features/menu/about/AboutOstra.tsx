/*
 * Builds one maker's page from its logo, a drawing and its text with an underlined link.
 */
import { StyleSheet, View } from 'react-native';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { MakerText } from './MakerText';
import { OstraAtWork, OstraLogo } from './ostraPictures';

export function AboutOstra() {
  return (
    <View testID="aboutOstra" style={flexStyles.grow1}>
      <View style={styles.half}>
        <OstraLogo />
      </View>
      <View style={styles.half}>
        <OstraAtWork />
        <MakerText {...i18n.menu.customerSupport.about.ostra} linkStyle={styles.link} />
      </View>
    </View>
  );
}

/**
 * Both halves grow by 1, so they share the spare height equally, not the whole height. MakerText
 * returns a fragment, so the gap also falls between its text and its link.
 */
const styles = StyleSheet.create({
  half: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: styleConsts.spacing24 },
  link: { textDecorationLine: 'underline' },
});
