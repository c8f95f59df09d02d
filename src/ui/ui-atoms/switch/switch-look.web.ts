import { COLORS } from '@/ui-assets/colors';

/** Browsers have no switch of their own, so this one takes our colours. */
export const SWITCH_LOOK = {
  trackColor: { true: COLORS.theme.green[600], false: COLORS.theme.gray[400] },
  thumbColor: COLORS.white,
  activeThumbColor: COLORS.white,
};
