export const sheetSnapPoints = ['25%', '50%', '90%', '100%'];

/** Where a sheet of the gallery opens. */
export const halfHeight = 1;
