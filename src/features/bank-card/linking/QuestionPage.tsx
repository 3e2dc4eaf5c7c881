/*
 * Draws a question with two answers on a `ContentPage`, under them a bar of three segments that
 * shows how far the traveller is.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { OvpayLogo } from '@/design-system/pictures/OvpayLogo';
import { styleConsts } from '@/design-system/style/styleConsts';
import { ContentPage } from './ContentPage';

interface Answer {
  text: string;
  onPress(): void;
}

interface Props extends ComponentProps<typeof ContentPage> {
  /** Which of the three questions it is. */
  number: 1 | 2 | 3;
  /**
   * Gets the more striking button and stands first.
   */
  usualAnswer: Answer;
  otherAnswer: Answer;
}

/**
 * What is left in `content`, the markdown and the animation, goes on to `ContentPage`. Children
 * passed in would be replaced by the buttons here.
 */
export function QuestionPage({ number, usualAnswer, otherAnswer, ...content }: Props) {
  return (
    <ContentPage {...content}>
      <OvpayLogo style={styles.logo} />
      <TextButton variant="secondary" {...usualAnswer} />
      <TextButton variant="outline" {...otherAnswer} />
      <View style={styles.progress}>
        {[1, 2, 3].map((segment) => (
          <View key={segment} style={[styles.segment, segment === number && styles.activeSegment]} />
        ))}
      </View>
    </ContentPage>
  );
}

/**
 * The active segment has 3 of the 5 shares of width, so it takes 60% of what the gaps leave and
 * the others 20% each.
 */
const styles = StyleSheet.create({
  logo: { width: 40, height: 40, alignSelf: 'flex-end' },
  progress: {
    width: '50%',
    flexDirection: 'row',
    alignSelf: 'center',
    gap: styleConsts.spacing8,
    marginTop: styleConsts.spacing8,
  },
  segment: { flex: 1, height: 6, borderRadius: 3, backgroundColor: Colors.grey },
  activeSegment: { flex: 3, backgroundColor: Colors.brandBlue },
});
