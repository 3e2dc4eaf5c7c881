/*
 * Shows a card with the four possible scores as a row of overlapping icons, next to a link whose
 * action the caller supplies.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { InfoLink } from '@/design-system/cards/InfoLink';
import { ScoreIcon } from '@/design-system/icons/ScoreIcon';
import { boxShadow } from '@/design-system/style/boxShadow';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';

const scores = [0, 1, 2, 3] as const;
/**
 * How far each icon slides over the one before it.
 */
const overlap = 5;

/** Leads to the explanation of the scores. */
export function AccessibilityScoreInfoPressable({ onPress, style }: { onPress(): void; style?: StyleProp<ViewStyle> }) {
  return (
    <Card style={style} testID="accessibility-score-info-pressable">
      <InfoLink text={i18n.general.howItWorks} onPress={onPress}>
        <View style={styles.scores}>
          {scores.map((score) => (
            <ScoreIcon key={score} score={score} style={styles.score} />
          ))}
        </View>
      </InfoLink>
    </Card>
  );
}

/**
 * Fits the style prop above, to float the card in the top right corner of its parent.
 */
export const accessibilityScoreInfoStyles = StyleSheet.create({
  topRightOnMap: { position: 'absolute', top: styleConsts.spacing8, right: styleConsts.spacing8, ...boxShadow(4) },
});

/**
 * The first icon shifts left as well, so the row adds the overlap back and keeps a net margin of
 * spacing4.
 */
const styles = StyleSheet.create({
  scores: { flexDirection: 'row', marginLeft: overlap + styleConsts.spacing4 },
  score: { marginLeft: -overlap },
});
