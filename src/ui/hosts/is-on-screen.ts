import { createContext } from 'react';

/** Nothing comes into the window on a page that another one covers, so nothing is measured there. */
export const IsOnScreen = createContext(true);
