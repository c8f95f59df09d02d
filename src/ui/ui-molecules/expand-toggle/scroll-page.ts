import { createContext } from 'react';

/** Scrolls the page around it by so many points. */
export const ScrollPage = createContext<((by: number) => void) | undefined>(undefined);
