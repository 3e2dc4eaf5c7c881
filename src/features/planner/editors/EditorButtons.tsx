/*
 * Draws the buttons under an editor form: a single add button for something new, or remove and
 * save side by side for something stored. The presence of onRemove decides between the two.
 */
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { flexStyles } from '@/design-system/style/flexStyles';
import { i18n } from '@/localisation/v2/i18n';

interface EditorButtonsProps {
  /** The end of the buttons' test ids. */
  subject: string;
  /**
   * Holds back adding and saving. Removing stays possible with an incomplete form.
   */
  isComplete: boolean;
  onSave: () => void;
  /** Only for what is stored already. */
  onRemove?: () => void;
}

export function EditorButtons({ subject, isComplete, onSave, onRemove }: EditorButtonsProps) {
  const { add, remove, save } = i18n.general;
  if (!onRemove) {
    return (
      <TextButton testID={`add-${subject}`} variant="primary" text={add} disabled={!isComplete} onPress={onSave} />
    );
  }
  return (
    <View style={[flexStyles.row, flexStyles.wrap, flexStyles.gap12]}>
      <TextButton
        testID={`remove-${subject}`}
        variant="outline"
        text={remove}
        onPress={onRemove}
        style={styles.remove}
      />
      <TextButton
        testID={`edit-${subject}`}
        variant="secondary"
        text={save}
        disabled={!isComplete}
        onPress={onSave}
        style={styles.save}
      />
    </View>
  );
}

/**
 * Both buttons grow into the free width, and save takes at least 56% of it: 168 in a row of 300.
 */
const styles = StyleSheet.create({
  remove: { flexGrow: 1 },
  save: { flexGrow: 1, minWidth: '56%' },
});
