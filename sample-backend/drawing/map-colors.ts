/** What a map is painted with. */
export type MapColors = typeof MAP_COLORS;

export const MAP_COLORS = {
  water: '#c4dfe9',
  shore: '#a9cddb',
  land: '#f6f4ee',
  wood: '#d3e4c5',
  town: '#e9e5dc',
  street: '#ffffff',
  streetEdge: '#d9d3c7',
  motorway: '#f6cf8b',
  motorwayEdge: '#dfae62',
  house: '#d3cabb',
  label: '#3b464c',
  streetLabel: '#6d747a',
  halo: '#fffffff0',
};

/** As seen from a plane on a summer's day. */
export const AERIAL_COLORS: MapColors = {
  water: '#3c6478',
  shore: '#8c9a7c',
  land: '#8b9c66',
  wood: '#4f6b43',
  town: '#8b9179',
  street: '#c6c2b5',
  streetEdge: '#83836f',
  motorway: '#b5b0a3',
  motorwayEdge: '#7f7d6c',
  house: '#a5573f',
  label: '#ffffff',
  streetLabel: '#ffffff',
  halo: '#1f2b1bd0',
};
