export type PhotoSource = 'library' | 'camera';

export type PhotoFailure = 'cameraUnavailable' | 'permission' | 'noPicture' | 'other';

export type PhotoAnswer =
  { outcome: 'picked'; address: string } | { outcome: 'cancelled' } | { outcome: 'failed'; failure: PhotoFailure };
