/*
 * Draws one bar for each step, with the current one wider and white. To a screen reader the row is
 * a single image with a label, which counts from 1 while the step counts from 0: step 2 of 6 is
 * read with the number 3.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';

export function StepIndicator({ step, totalSteps }: { step: number; totalSteps: number }) {
  return (
    <View
      accessible
      role="img"
      aria-label={formatString(i18n.onboarding.step, { step: step + 1, totalSteps })}
      style={styles.row}
    >
      {Array.from({ length: totalSteps }, (_, index) => (
        <View key={index} style={[styles.bar, index === step && styles.activeBar]} />
      ))}
    </View>
  );
}

/**
 * With six steps the bars take 5 × 10% + 30% = 80% of the row, and the other 20% becomes five gaps
 * of 4%. More than eight steps would fill the row and leave no gaps.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'center',
    justifyContent: 'space-between',
    width: '40%',
    margin: styleConsts.spacing24,
  },
  bar: { flexBasis: '10%', height: 6, borderRadius: styleConsts.borderRadius4, backgroundColor: Colors.brandBlue },
  activeBar: { flexBasis: '30%', backgroundColor: Colors.white },
});
