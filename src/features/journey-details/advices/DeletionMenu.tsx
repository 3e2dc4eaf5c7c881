import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/cards/Card';
import { CheckBoxRow } from '@/design-system/form/CheckBoxRow';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

interface Props {
  anySelected: boolean;
  allSelected: boolean;
  onSelectAll(isTicked: boolean): void;
  onDelete(): void;
  onCancel(): void;
}

export function DeletionMenu({ anySelected, allSelected, onSelectAll, onDelete, onCancel }: Props) {
  const { deletion, selectAll } = i18n.menu.travelAdvices;
  return (
    <Card padding={styleConsts.spacing12} style={styles.card}>
      <Text variant="paragraphBold">{deletion.header}</Text>
      <View style={styles.buttons}>
        <TextButton
          variant="primary"
          size="small"
          text={deletion.delete}
          disabled={!anySelected}
          onPress={onDelete}
          style={styles.button}
          testID="deletion-delete"
        />
        <TextButton
          variant="outline"
          size="small"
          text={deletion.cancel}
          onPress={onCancel}
          style={styles.button}
          testID="deletion-cancel"
        />
      </View>
      <CheckBoxRow text={selectAll} value={allSelected} onValueChange={onSelectAll} testID="checkbox-select-all" />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: styleConsts.spacing8 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: styleConsts.spacing8 },
  button: { flexGrow: 1, minWidth: '45%' },
});
