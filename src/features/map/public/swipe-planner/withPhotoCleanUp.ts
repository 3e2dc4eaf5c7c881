import type { Action, Dispatch } from '@reduxjs/toolkit';
import { notEmpty } from '@/app/lists/lists';
import type { Injector } from '@/app/registry/Injector';
import { Persistor } from '@/app/store/persistence/Persistor';
import type { RootState } from '@/app/store/RootState';
import { removeKeptPhoto } from '@/platform/photos/keptPhotos';
import { getKeptPhoto } from '../pois/TouchSwipePoi';

/** Makes a change at once, and afterwards removes the photos that no tile shows any more. Never fails. */
export function withPhotoCleanUp<Payload>(injector: Injector, change: (payload: Payload) => Action) {
  return (payload: Payload) => async (dispatch: Dispatch, getState: () => RootState) => {
    const before = photosShown(getState());
    dispatch(change(payload));
    const after = photosShown(getState());
    const dropped = [...before].filter((photo) => !after.has(photo));
    if (dropped.length === 0) return;
    try {
      // As long as the stored tiles may show it, a restart would miss the photo.
      await injector.resolve(Persistor).flush('touchSwipe');
      await Promise.all(dropped.map(removeKeptPhoto));
    } catch {
      // A photo that stays behind is in nobody's way.
    }
  };
}

function photosShown({ touchSwipe }: RootState): Set<string> {
  return new Set([...touchSwipe.selectedPOIs, ...touchSwipe.ownPOIs].map(getKeptPhoto).filter(notEmpty));
}
