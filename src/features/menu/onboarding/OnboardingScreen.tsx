/*
 * Draws the frame that the onboarding pages share: a stretch of skyline with a mascot on top, and
 * below it the page's text, the buttons, the step bars and a link to skip. The page passes in its
 * content and what its buttons do, while skipping comes from useOnboarding and is the same
 * everywhere. The step feeds both the skyline's position and the bars, so the two move together.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { Markdown } from '@/design-system/markdown/Markdown';
import { markdownStyles } from '@/design-system/markdown/markdownStyles';
import { Pressable } from '@/design-system/pressable/Pressable';
import { Screen } from '@/design-system/screens/Screen';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { type Mascot, SkylineStrip } from './SkylineStrip';
import { StepIndicator } from './StepIndicator';
import { useOnboarding } from './useOnboarding';

interface OnboardingScreenProps {
  markdown: string;
  /**
   * Counts from 0. The skyline gets 0 / 5 = 0 on the first page and 5 / 5 = 1 on the last.
   */
  step: number;
  kubbelIcon: Mascot;
  onNext: () => void;
  /**
   * Left out on a page with nothing before it. The button is then not drawn, and in a row the next
   * button has the width to itself.
   */
  onPrevious?: () => void;
}

/**
 * Must agree with the pages that exist. A seventh page, at step 6, would give a progress of 6 / 5
 * = 1.2, pull the skyline past its right end and leave no bar active.
 */
const totalSteps = 6;

export function OnboardingScreen({ markdown, step, kubbelIcon, onNext, onPrevious }: OnboardingScreenProps) {
  const { skip } = useOnboarding();
  const { bottom } = useSafeAreaInsets();
  // Large text puts the buttons below each other. They share the space evenly only in a row, so
  // the flex style is dropped in a column.
  const isStacked = hasLargeText();
  return (
    <Screen style={styles.screen}>
      <SkylineStrip progress={step / (totalSteps - 1)} mascot={kubbelIcon} />
      <View style={styles.lowerArea}>
        <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + styleConsts.spacing24 }]}>
          <View style={styles.text}>
            <Markdown markdownStyle={markdownStyles.onboardingMarkdownStyle}>{markdown}</Markdown>
          </View>
          <View style={[isStacked ? flexStyles.column : flexStyles.row, flexStyles.gap12]}>
            {onPrevious && (
              <TextButton
                variant="secondaryInverse"
                testID="previous-button"
                text={i18n.general.previous}
                onPress={onPrevious}
                style={!isStacked && flexStyles.flex1}
              />
            )}
            <TextButton
              variant="primary"
              testID="next-button"
              text={i18n.general.next}
              onPress={onNext}
              style={!isStacked && flexStyles.flex1}
            />
          </View>
          <StepIndicator step={step} totalSteps={totalSteps} />
          <Pressable testID="skip-onboarding" hitSlop={styleConsts.spacing8} onPress={skip} style={styles.skip}>
            <Text variant="link" color={Colors.white} lineHeight={styleConsts.lineHeight18}>
              {i18n.onboarding.skipOnboarding}
            </Text>
          </Pressable>
        </ScrollView>
      </View>
    </Screen>
  );
}

/**
 * The lower area's 3 stands against the strip's own flex of 2, so it gets three fifths of the
 * height. The growing content and text push the buttons down when the text is short, and a long
 * text scrolls.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.squidInk },
  lowerArea: { flex: 3 },
  content: { flexGrow: 1, padding: styleConsts.spacing24 },
  text: { flexGrow: 1, paddingBottom: styleConsts.spacing16 },
  skip: { alignSelf: 'center' },
});
