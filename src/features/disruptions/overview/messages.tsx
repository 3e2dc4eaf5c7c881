/*
 * Holds the messages that the lists of disruptions share: a block and an animation for when there
 * is nothing to show, and the texts for a failed load.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { SmoothRide } from '@/design-system/pictures/moving/SmoothRide';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

/** `hasAnyDisruptions` says that there are some, and the filters hide them all. */
export function NoDisruptionsBlock({ hasAnyDisruptions, testID }: { hasAnyDisruptions?: boolean; testID?: string }) {
  // Without hasAnyDisruptions the text says that there are none, so a caller whose filters hide
  // everything must pass it to get the other text.
  const { noFilteredDisruptions, noDisruptions } = i18n.planner.disruptions;
  return (
    <Card backgroundColor={Colors.clearBlue} padding={styleConsts.spacing12} style={styles.message} testID={testID}>
      <Text variant="labelBold">{hasAnyDisruptions ? noFilteredDisruptions : noDisruptions}</Text>
    </Card>
  );
}

export function AnimationNoDisruptions({ title, testID }: { title: string; testID?: string }) {
  return (
    <View style={[styles.message, flexStyles.alignCenter]} testID={testID}>
      <Text variant="paragraphBold" align="center">
        {title}
      </Text>
      <SmoothRide style={styles.picture} />
    </View>
  );
}

/**
 * A function and not a constant, so the text is looked up at each drawing and not once when the
 * module loads. The result goes to QueryView as its failure.
 */
export function failedToLoad() {
  return { message: i18n.planner.disruptions.failedToLoad, testID: 'failed-to-load-lumora' };
}

const styles = StyleSheet.create({
  message: { marginTop: styleConsts.spacing16 },
  picture: { width: '85%', maxWidth: 400 },
});
