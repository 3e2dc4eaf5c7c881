/*
 * Lists the quays of a stop as cards that can be pressed. A press hands the quay's id to the
 * caller, who decides what to show next; the list keeps no choice itself.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import type { Quay } from '../public/stopwise/quays/Quay';
import { QuaySummary, type QuaySummaryProps } from '../public/stopwise/views/QuaySummary';
import { sortQuays } from './sortQuays';

interface Props {
  quays: Quay[];
  /**
   * Takes only a string: the list can choose a quay, but not clear the choice.
   */
  setActiveQuayId(id: string): void;
}

/**
 * Sorting decides only the order of the cards. Each card also receives all quays as they came in,
 * next to its own.
 */
export function QuaysList({ quays, setActiveQuayId }: Props) {
  return (
    <View style={flexStyles.gap8} testID="quays-list">
      {sortQuays(quays).map((quay) => (
        <PressableWithOnPressedStyle
          key={quay.id}
          onPress={() => setActiveQuayId(quay.id)}
          onPressedStyle={styles.pressed}
          testID={`quay-${quay.id}-pressable`}
        >
          <QuayListItemView quay={quay} allQuays={quays} />
        </PressableWithOnPressedStyle>
      ))}
    </View>
  );
}

function QuayListItemView(props: QuaySummaryProps) {
  return (
    <Card padding={styleConsts.spacing12}>
      <QuaySummary {...props} />
    </Card>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
});
