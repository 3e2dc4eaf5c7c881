/*
 * Draws a white strip with one secondary button that hands the link from the translations to
 * openOrTell. Text and link come from the same translation entry, so both follow the language
 * together.
 */
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v1/i18n';
import { openOrTell } from '../public/openOrTell';

export function ViewAllQuestionsButton() {
  const { text, link } = i18n.customer.service.view.all.faq.button;
  return (
    <View style={styles.strip}>
      <TextButton variant="secondary" text={text} onPress={() => openOrTell(link)} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { padding: styleConsts.spacing16, backgroundColor: Colors.white },
});
