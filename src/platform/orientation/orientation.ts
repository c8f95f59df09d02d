export type Orientation = {
  /** Keeps phones upright. Tablets turn with the hand that holds them. */
  keepPhonesUpright: () => void;
};

export const orientation: Orientation = { keepPhonesUpright: () => {} };

export function installOrientation(adapter: Orientation) {
  Object.assign(orientation, adapter);
}
