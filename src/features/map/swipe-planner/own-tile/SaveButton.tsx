/*
 * Makes the tile, puts it in the store and then tells the parent, in that order. `makeOwnTile` may
 * have to move a photo first, so the button shows that it is loading meanwhile.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Log } from '@/app/log/Log';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v1/i18n';
import { touchSwipeStore } from '../../public/swipe-planner/touchSwipeStore';
import type { PoiLocation } from './makeOwnTile';
import { makeOwnTile } from './makeOwnTile';

export function SaveButton({ poiLocation, onSaved }: { poiLocation: PoiLocation; onSaved(): void }) {
  const dispatch = useAppDispatch();
  const { actions } = useService(touchSwipeStore);
  const [isSaving, setIsSaving] = useState(false);

  async function save() {
    setIsSaving(true);
    try {
      // The tile is awaited before the dispatch, so a photo that can't be kept leaves the store as
      // it was.
      dispatch(actions.setOwnPOI({ poi: await makeOwnTile(poiLocation) }));
      onSaved();
    } catch (error) {
      Log.error(error, 'The photo of an own tile could not be kept');
      // Reset after a failure alone, so the traveller can try again with the form still filled in.
      // After a success the button keeps loading while `onSaved` closes the screen.
      setIsSaving(false);
    }
  }

  return (
    <TextButton
      variant="primary"
      iconLeft={Icons.plus}
      text={i18n.generic.addBtn}
      disabled={poiLocation.name === ''}
      isLoading={isSaving}
      onPress={save}
      style={styles.button}
      testID="addButton"
    />
  );
}

const styles = StyleSheet.create({
  button: { marginTop: styleConsts.spacing12 },
});
