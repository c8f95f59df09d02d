export const FlashMessageType = {
  Info: 'info',
  Warning: 'warning',
  Success: 'success',
  Error: 'error',
} as const;
export type FlashMessageType = (typeof FlashMessageType)[keyof typeof FlashMessageType];

export const FlashMessageVariant = {
  Generic: 'generic',
  Favorites: 'favorites',
} as const;
export type FlashMessageVariant = (typeof FlashMessageVariant)[keyof typeof FlashMessageVariant];
