/*
 * Lists the steps for using a shared vehicle, in the order given, each with a title and, where
 * present, a description and a picture. Whether there is a picture column is decided once for the
 * whole list, and StepPicture then fills it for each step.
 */
import { Image, StyleSheet, View } from 'react-native';
import { pictureUrl } from '@/app/cms/pictureUrl';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import type { HowItWorksStep } from '../providers/MaasProviderMetaData';
import { DetailsCard } from './DetailsCard';

export function HowItWorks({ howItWorks }: { howItWorks: HowItWorksStep[] }) {
  // One picture is enough to give every step the column. If only the second of three steps has
  // one, the first and third get an empty box of the same size, so that all texts start at the
  // same distance from the edge.
  const hasPictures = howItWorks.some(({ imageLink }) => imageLink);
  return (
    <DetailsCard title={i18n.map.maasDetails.howItWorks}>
      {howItWorks.map(({ title, description, imageLink }, position) => {
        // Built on the position, which is unique within the list, so it can serve as the React key
        // as well as the base for the test ids of the parts.
        const testID = `howitworks-step-${position}`;
        return (
          <View key={testID} style={[styles.step, position > 0 && styles.laterStep]} testID={testID}>
            {hasPictures && <StepPicture imageLink={imageLink} testID={`${testID}-image`} />}
            <View style={styles.texts}>
              <Text variant="paragraphBold" testID={`${testID}-title`}>
                {title}
              </Text>
              {!!description && (
                <Text variant="label" testID={`${testID}-description`}>
                  {description}
                </Text>
              )}
            </View>
          </View>
        );
      })}
    </DetailsCard>
  );
}

/**
 * The picture is hidden from screen readers, as the title and description beside it carry the
 * step.
 */
function StepPicture({ imageLink, testID }: { imageLink?: string; testID: string }) {
  if (!imageLink) return <View style={styles.picture} testID={`${testID}-placeholder`} />;
  return <Image source={{ uri: pictureUrl(imageLink) }} style={styles.picture} aria-hidden testID={testID} />;
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing12 },
  laterStep: { paddingTop: styleConsts.spacing8, borderTopWidth: 1, borderTopColor: Colors.heavenBlue },
  picture: { width: 80, height: 80 },
  texts: { flex: 1 },
});
