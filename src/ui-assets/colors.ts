import { designPalette } from './design-palette';

export const COLORS = {
  white: '#ffffff',
  black: '#000000',
  red: {
    primary: '#e40920',
    darkCherry: '#A40113',
    r700: '#B81818',
  },
  salmon: { s100: '#ffdfdc' },
  yellow: { y100: '#FCE8D2' },
  bg: {
    btn: '#060d42',
    page: '#f6f4ef',
    realEstate: '#17c66d',
    component: '#ffffff',
    tag: '#eff6fb',
    disabled: '#cccccc',
    subtle: '#f7f7f7',
    historyPriceReduction: '#fae0dd',
    historyOnMarket: '#dff5e8',
    position: '#547BE4',
  },
  content: {
    primary: '#060d42',
    secondary: '#3d3d3d',
    tertiary: '#7a7a7a',
    primaryInverse: '#ffffff',
    action: '#e40820',
    greys2: '#171717',
    greys200: '#E0E0E0',
    greys3: '#282828',
    greys7: '#8c8c8c',
    greys11: '#F7F7F7',
  },
  border: {
    secondary: '#7a7a7a',
    defaultInverse: '#ffffff',
    lightGray: '#cecece',
    greys10: '#dedede',
    subtle: '#cccccc',
  },
  theme: { ...designPalette, primary: designPalette.red },
} as const;

/** For grey text. The lighter greys of the table are for lines and icons, and for a few texts that are meant so pale. */
export const QUIET_TEXT = designPalette.content.tertiary;
