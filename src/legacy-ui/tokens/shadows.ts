/**
 * Holds one soft shadow: iOS draws it from the shadow fields, Android from `elevation`.
 */
export const shadows = {
  base: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.1,
    shadowRadius: 6,
    elevation: 5,
  },
} as const;
