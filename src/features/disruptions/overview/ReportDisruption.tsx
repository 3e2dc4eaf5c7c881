/*
 * Draws a block with a title, an explanation and a button that opens a WhatsApp message with its
 * first words filled in. The hook supplies the function that sends; the texts come from the
 * localisation.
 */
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { useWhatsAppMessage } from '@/features/menu/public/support/useWhatsAppMessage';
import { i18n } from '@/localisation/v2/i18n';

/** Invites the traveller to tell customer service of a faulty lift or escalator. */
export function ReportDisruption() {
  const sendMessage = useWhatsAppMessage();
  // The hook may give nothing to send with. The whole block is then left out, rather than shown
  // with a button that does nothing.
  if (!sendMessage) return null;

  // The opening text gets a colon and a space behind it, so that the traveller can type on. The
  // error text goes along for sendMessage to use.
  const { title, description, button, whatsApp } = i18n.planner.disruptions.report;
  return (
    <View style={styles.block}>
      <Text variant="labelBold">{title}</Text>
      <Text variant="label">{description}</Text>
      <TextButton
        variant="secondary"
        iconLeft={Icons.whatsApp}
        text={button}
        onPress={() => sendMessage(`${whatsApp.initialText}: `, whatsApp.error)}
        style={styles.button}
        testID="report_button"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: styleConsts.spacing4,
    padding: styleConsts.spacing16,
    paddingBottom: styleConsts.screenBottomPadding,
    backgroundColor: Colors.clearBlue,
  },
  button: { marginTop: styleConsts.spacing12 },
});
