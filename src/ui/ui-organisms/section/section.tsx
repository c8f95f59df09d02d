import type { ReactNode } from 'react';
import { type ColorValue, View } from 'react-native';
import { COLORS } from '@/ui-assets/colors';

type SectionProps = {
  backgroundColor?: ColorValue;
  paddingVertical?: number;
  paddingHorizontal?: number;
  /** Between the children. */
  gap?: number;
  children?: ReactNode;
};

/** One block of a long page. */
export function Section({
  backgroundColor = COLORS.white,
  paddingVertical = 40,
  paddingHorizontal = 24,
  gap = 0,
  children,
}: SectionProps) {
  return <View style={{ backgroundColor, paddingVertical, paddingHorizontal, gap }}>{children}</View>;
}

export default Section;
