/*
 * Shows a title with, where given, a description below it and a link that explains how things
 * work. Pressing the link hands the explanation to the app's navigator, so the heading keeps no
 * state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { InfoLink } from '@/design-system/cards/InfoLink';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

interface Props {
  title: string;
  /**
   * Only undefined leaves the description out; an empty string still renders a text element.
   */
  description?: string;
  /**
   * The title serves twice: as the text of the link and as the title of the information it opens.
   */
  howItWorks?: { title: string; content: string };
}

/** The top of a page of the shop, or of a section on one. */
export function PageHeading({ title, description, howItWorks }: Props) {
  const navigator = useAppNavigator();
  return (
    <View style={styles.heading}>
      <View style={styles.row}>
        <Text variant="heading4" accessibilityRole="header">
          {title}
        </Text>
        {howItWorks && (
          <InfoLink text={howItWorks.title} onPress={() => navigator.showInfo(howItWorks.title, howItWorks.content)} />
        )}
      </View>
      {description !== undefined && <Text variant="label">{description}</Text>}
    </View>
  );
}

/**
 * With a long title the link wraps to the next line instead of squeezing it.
 */
const styles = StyleSheet.create({
  heading: { gap: styleConsts.spacing4, marginTop: styleConsts.spacing8, marginBottom: styleConsts.spacing4 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: styleConsts.spacing12,
  },
});
