// The picture slots have the ids 0 to 9.

export const favoriteTileIds = [10, 11, 12];
export const myLocationTileId = 19;
export const otherLocationTileId = 20;
