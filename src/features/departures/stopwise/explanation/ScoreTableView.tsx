/*
 * Draws a table that explains the scores: a row of headers, then one row per score with its icon
 * and description. The texts come from the caller, while the order of the rows is fixed here.
 */
import { StyleSheet, View } from 'react-native';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { SpokenScoreIcon } from '../../public/stopwise/views/SpokenScoreIcon';
import type { ScoreTable } from './AccessibilityInfo';

/**
 * Highest first, as the rows are drawn. The literal types matter: with them
 * `score${score}description` is checked as a key of ScoreTable, so that 3 reads score3description.
 */
const scores = [3, 2, 1, 0] as const;

/**
 * Without a scoreHeader its box remains, at least 70 wide, so that the other header doesn't move
 * to the left.
 */
export function ScoreTableView({ scoreTable }: { scoreTable: ScoreTable }) {
  const { scoreHeader, scoreDescriptionHeader } = scoreTable;
  return (
    <View style={flexStyles.gap8}>
      <View style={styles.row}>
        <View style={styles.score}>{scoreHeader !== '' && <Text variant="paragraphBold">{scoreHeader}</Text>}</View>
        {scoreDescriptionHeader !== '' && (
          <Text variant="paragraphBold" style={flexStyles.flex1}>
            {scoreDescriptionHeader}
          </Text>
        )}
      </View>
      {scores.map((score) => (
        <View key={score} style={styles.row}>
          <View style={styles.score}>
            <SpokenScoreIcon score={score} style={iconSizeStyles.extraLarge} />
          </View>
          <Text style={flexStyles.flex1}>{scoreTable[`score${score}description`]}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing12 },
  score: { minWidth: 70, alignItems: 'center' },
});
