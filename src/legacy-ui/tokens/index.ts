export { calculateHeaderTitle } from './calculate-header-title';
export { colors } from './colors';
export { shadows } from './shadows';
export { bars, fontSizes, iconSizes, rounded, spacings } from './sizes';
export { validateEmail } from './validate-email';
