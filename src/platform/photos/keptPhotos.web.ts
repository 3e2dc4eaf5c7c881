import type * as Phone from './keptPhotos';

// A browser's photo is an inline picture: it is kept by storing its address, and goes when that does.

export const keepPhoto: typeof Phone.keepPhoto = async (address) => address;

export const keptPhotoAddress: typeof Phone.keptPhotoAddress = (kept) => kept;

export const removeKeptPhoto: typeof Phone.removeKeptPhoto = async () => {};
