/** One choice of a segmented control or of a row of tabs. */
export type TabOption<Key extends string = string> = { key: Key; label: string };
