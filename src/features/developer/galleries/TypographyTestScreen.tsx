import { StyleSheet, View } from 'react-native';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { AllTextVariants, AllTextVariantsOld, ColoredHeadings } from './textSamples';

const sampleParagraph =
  'Om één uur ’s middags reed de tram naar het café aan de Lantaarngracht, waar Zoë en Daniël al zaten te wachten 🚋. ' +
  '“Neem je de überdrukke lijn 4 of de rustige naar het Citroënplein?” vroeg ze. ' +
  'Het werd de veerboot — die vaart het hele jaar door, ook als het een beetje vriest ⛴️. ' +
  'Onderweg lazen zij op de gevel van het museum het woord ‘φιλοξενία’: gastvrijheid. ' +
  'Voor wie à la carte wil reizen, is dat een prettige gedachte 😊.';

export function TypographyTestScreen() {
  return (
    <ScrollViewScreen isTextOnly contentContainerStyle={styles.content}>
      <AllTextVariants align="left" />
      <AllTextVariants align="center" />
      <View>
        <Text variant="paragraphBold">Paragraph title</Text>
        <Text variant="paragraph">{sampleParagraph}</Text>
      </View>
      <View>
        <Text variant="labelBold">Label title</Text>
        <Text variant="label">{sampleParagraph}</Text>
      </View>
      <View>
        <Text variant="captionBold">Caption title</Text>
        <Text variant="caption">{sampleParagraph}</Text>
      </View>
      <ColoredHeadings />
      <View>
        <Text variant="heading2">Pre-redesign:</Text>
        <AllTextVariantsOld />
      </View>
    </ScrollViewScreen>
  );
}

const styles = StyleSheet.create({
  content: {
    padding: styleConsts.spacing16,
    gap: styleConsts.spacing24,
    paddingBottom: styleConsts.screenBottomPadding,
  },
});
