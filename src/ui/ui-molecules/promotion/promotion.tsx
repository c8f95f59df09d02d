import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type PromotionContent,
  PromotionContentLayout,
} from '@/data-access/promotions/parse-promotion-content';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import {
  type LayoutProps,
  LayoutText,
  LayoutTextImageAbove,
  LayoutTextImageLeft,
  LayoutTextImageRight,
} from './promotion-layouts';

type PromotionProps = PromotionContent & { onPress: () => void };

const LAYOUTS: Partial<Record<string, ComponentType<LayoutProps>>> = {
  [PromotionContentLayout.Text]: LayoutText,
  [PromotionContentLayout.TextImageAbove]: LayoutTextImageAbove,
  [PromotionContentLayout.TextImageLeft]: LayoutTextImageLeft,
  [PromotionContentLayout.TextImageRight]: LayoutTextImageRight,
} satisfies Record<PromotionContentLayout, ComponentType<LayoutProps>>;

/** An offer of a partner. All of it leads there. */
export function Promotion({ layout, onPress, ...content }: PromotionProps) {
  const Layout = LAYOUTS[layout];
  return (
    <View style={styles.tile}>
      <PressArea role="link" onPress={onPress}>
        {Layout && <Layout {...content} />}
      </PressArea>
    </View>
  );
}

export default Promotion;

const styles = StyleSheet.create({
  tile: { borderRadius: CORNERS.medium, backgroundColor: COLORS.bg.subtle },
});
