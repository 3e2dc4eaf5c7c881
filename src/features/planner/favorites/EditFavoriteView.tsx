import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ToggleButton } from '@/design-system/buttons/ToggleButton';
import { TextInput } from '@/design-system/form/TextInput';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { EditorButtons } from '../editors/EditorButtons';
import { LabelledField } from '../editors/LabelledField';
import { type FavoriteLocationType, favoriteLocationTypes } from '../public/locations/FavoriteLocation';
import { getFavoriteTypeIcon } from '../public/picker-rows/favoriteTypes';

interface EditFavoriteViewProps {
  initialName: string;
  initialType?: FavoriteLocationType;
  onSave: (name: string, type?: FavoriteLocationType) => void;
  onRemove?: () => void;
}

export function EditFavoriteView({ initialName, initialType, onSave, onRemove }: EditFavoriteViewProps) {
  const [name, setName] = useState(initialName);
  const [chosenType, setChosenType] = useState(initialType);
  const { favoriteNameInput, favoriteTypeInput, favoriteType } = i18n.modal.editFavoriteLocation;

  return (
    <View testID="edit-favorite-view" style={styles.form}>
      <LabelledField label={favoriteNameInput.label}>
        <TextInput
          textInputProps={{
            testID: 'favorite-location-name',
            accessibilityLabel: favoriteNameInput.label,
            placeholder: favoriteNameInput.placeholder,
            maxLength: 60,
            value: name,
            onChangeText: setName,
          }}
        />
      </LabelledField>
      <LabelledField label={favoriteTypeInput.label}>
        <View style={styles.types}>
          {favoriteLocationTypes.map((type) => (
            <ToggleButton
              key={type}
              text={favoriteType[type]}
              icon={getFavoriteTypeIcon(type)!}
              value={type === chosenType}
              onChange={() => setChosenType(type)}
              style={styles.type}
            />
          ))}
        </View>
      </LabelledField>
      <EditorButtons
        subject="favorite-location"
        isComplete={name !== ''}
        onSave={() => onSave(name, chosenType)}
        onRemove={onRemove}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: styleConsts.spacing16 },
  types: { flexDirection: 'row', flexWrap: 'wrap', rowGap: styleConsts.spacing12 },
  type: { minWidth: '25%', paddingHorizontal: 2 },
});
