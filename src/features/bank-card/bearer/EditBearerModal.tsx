/*
 * Shows a sheet in which a linked card can be renamed, given another type or colour, or removed.
 * The edits gather in local state and reach the store only on save, so closing the sheet drops
 * them. Removal takes another path: it goes through a confirmation to the caller's onRemove and
 * ignores the edits.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { TextLink } from '@/design-system/buttons/TextLink';
import { Colors } from '@/design-system/colors/Colors';
import { askToRemove } from '@/design-system/modals/askToRemove';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import type { Bearer } from '../public/bearers/Bearer';
import { emvStore } from '../public/bearers/emvStore';
import { FormPage } from '../sheet/form';
import { PageSheet } from '../sheet/PageSheet';
import { type BearerInput, BearerSettingsForm, isComplete } from './BearerSettingsForm';

interface Props {
  /**
   * Gives the form its first values, and its xBot tells the store which card to update.
   */
  bearer: Bearer;
  onRemove(): void;
  onClose(): void;
}

export function EditBearerModal({ bearer, onRemove, onClose }: Props) {
  const { updateBearer } = useService(emvStore).actions;
  const dispatch = useAppDispatch();
  // The bearer is read only when the sheet mounts; a later change to the prop doesn't overwrite
  // what the user has typed. Whoever shows the sheet has to mount it anew for another bearer.
  const [input, setInput] = useState<BearerInput>({ name: bearer.name, type: bearer.type, color: bearer.color });
  const [isSaveError, setIsSaveError] = useState(false);
  const texts = i18n.screens.emv.myBearers.card;

  function save() {
    // The button is disabled under the same condition. The check is still needed here, because it
    // narrows the type so that the name, type and colour below are known to be present.
    if (!isComplete(input)) return;
    try {
      dispatch(updateBearer({ xBot: bearer.xBot, newName: input.name, newType: input.type, newColor: input.color }));
      // Runs only if the dispatch didn't throw. Otherwise the sheet stays open with the input
      // intact and the form shows the error, so that the user can try again.
      onClose();
    } catch (error) {
      console.warn(error);
      setIsSaveError(true);
    }
  }

  return (
    <PageSheet title={texts.editModalHeader} goBack={onClose} onClose={onClose} testID="edit-bearer-modal">
      <FormPage
        button={{
          text: i18n.generic.saveBtn,
          onPress: save,
          disabled: !isComplete(input),
          testID: 'update-bearer-button',
        }}
      >
        <View style={styles.header}>
          <Text variant="heading4" accessibilityRole="header">
            {texts.editModalTitle}
          </Text>
          <TextLink
            text={texts.removeButton}
            color={Colors.warningRed}
            onPress={() => askToRemove(texts.remove, onRemove)}
            testID="remove-bearer-button"
          />
        </View>
        <BearerSettingsForm formInput={input} updateFormInput={setInput} isSaveError={isSaveError} />
      </FormPage>
    </PageSheet>
  );
}

/**
 * The title and the remove link share a line while they fit; with long or large text the link
 * wraps below.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: styleConsts.spacing12,
    padding: styleConsts.spacing16,
  },
});
