import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** Screen readers of phones follow the places on the screen by themselves. */
export function useReadingOrder(_row: RefObject<ViewInstance | null>, _index: number) {}
