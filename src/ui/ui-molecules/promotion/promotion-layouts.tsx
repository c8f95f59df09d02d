import type { ImageStyle } from 'expo-image';
import { type StyleProp, StyleSheet, View } from 'react-native';
import type { PromotionContent } from '@/data-access/promotions/parse-promotion-content';
import { LastingPicture } from '@/ui/ui-atoms/lasting-picture/lasting-picture';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { LayoutContainer } from './layout-container';

export type LayoutProps = Omit<PromotionContent, 'layout'>;

export function LayoutText({ headlineText, contentText, ctaText, ...box }: LayoutProps) {
  return (
    <LayoutContainer {...box} style={styles.texts}>
      <Text style={styles.contentText}>
        <Text style={styles.headlineText}>{headlineText}</Text> {contentText}
      </Text>
      <CallToAction text={ctaText} />
    </LayoutContainer>
  );
}

export function LayoutTextImageAbove({ imageUrl, headlineText, contentText, ctaText, ...box }: LayoutProps) {
  return (
    <LayoutContainer {...box} style={styles.texts}>
      <LayoutImage url={imageUrl} style={styles.imageAbove} />
      <Text style={styles.headlineText}>{headlineText}</Text>
      <Text style={styles.contentText}>{contentText}</Text>
      <CallToAction text={ctaText} />
    </LayoutContainer>
  );
}

export function LayoutTextImageLeft({ imageUrl, headlineText, contentText, ctaText, ...box }: LayoutProps) {
  return (
    <LayoutContainer {...box} style={styles.row}>
      <LayoutImage url={imageUrl} fit="contain" style={styles.imageBeside} />
      <View style={styles.column}>
        <Text style={styles.headlineText}>{headlineText}</Text>
        <Text style={styles.contentText}>{contentText}</Text>
        <CallToAction text={ctaText} />
      </View>
    </LayoutContainer>
  );
}

/** Has no room for the body text. */
export function LayoutTextImageRight({ imageUrl, headlineText, contentText, ctaText, ...box }: LayoutProps) {
  return (
    <LayoutContainer {...box} style={styles.row}>
      <View style={styles.column}>
        <Text style={styles.headlineText}>{headlineText}</Text>
        <CallToAction text={ctaText} />
      </View>
      <LayoutImage url={imageUrl} fit="contain" style={styles.imageBeside} />
    </LayoutContainer>
  );
}

type LayoutImageProps = { url?: string; fit?: 'cover' | 'contain'; style: StyleProp<ImageStyle> };

/** Keeps its place without a picture. */
function LayoutImage({ url, fit, style }: LayoutImageProps) {
  return (
    <View style={style}>
      {url && <LastingPicture source={url} alt="" fit={fit} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

function CallToAction({ text }: { text?: string }) {
  if (!text) return null;
  return (
    <View style={styles.cta}>
      <Text style={styles.ctaText}>{text}</Text>
      <Icon name="External" size="custom" style={styles.ctaIcon} />
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { gap: SPACING.xxs, padding: SPACING.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md, padding: SPACING.sm },
  column: { flex: 1 },
  headlineText: { fontSize: 14, lineHeight: 24, fontWeight: 'bold', color: COLORS.content.primary },
  contentText: { ...TYPE.small, color: COLORS.content.secondary },
  cta: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  ctaText: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  ctaIcon: { width: 14, height: 14, color: COLORS.content.primary },
  imageAbove: { height: 132, marginBottom: SPACING.xxs, borderRadius: CORNERS.small, overflow: 'hidden' },
  imageBeside: { width: 46, height: 50 },
});
