import { createContext } from 'react';

/** Whether no other screen covers the one around. What belongs to no screen is never covered. */
export const IsOnScreen = createContext(true);
