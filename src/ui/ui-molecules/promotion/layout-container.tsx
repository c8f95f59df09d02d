import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PromotionContent } from '@/data-access/promotions/parse-promotion-content';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';

type LayoutContainerProps = Pick<
  PromotionContent,
  'border' | 'borderColor' | 'background' | 'backgroundColor'
>;

/** The box of every layout. A colour counts only where its part is switched on. */
export function LayoutContainer({
  border = false,
  borderColor,
  background = false,
  backgroundColor,
  style,
  children,
}: LayoutContainerProps & { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <View
      style={[
        styles.box,
        style,
        border && { borderWidth: 1, borderColor: borderColor || COLORS.content.greys200 },
        background && { backgroundColor: backgroundColor || COLORS.content.greys11 },
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: CORNERS.medium },
});
