import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CaseLabel } from '@/api-client/enums';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { useOpenHouseRedirectURL } from '@/foundation/mobile-utils/use-open-house-redirect-url';
import { LastingPicture } from '@/ui/ui-atoms/lasting-picture/lasting-picture';
import { caseLabelText, UiCaseLabel } from '@/ui/ui-atoms/ui-case-label/ui-case-label';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { OpenHouseLabel, openHouseText } from '../open-house-label/open-house-label';
import { PicturePager } from '../picture-pager/picture-pager';
import { cardPictureUrls } from './card-picture-urls';
import { FavoriteButton } from './favorite-button';

export type CaseImageVariant = 'default' | 'carousel' | 'multiple';

type CaseImageProps = {
  caseEntity: CaseModel;
  variant: CaseImageVariant;
  width: number;
  height: number;
  favorite?: { label: string; isFavorite: boolean; toggle: () => void };
  onPress?: () => void;
};

const LABELS: Partial<Record<string, string>> = {
  [CaseLabel.NewOnKalvora]: 'new',
  [CaseLabel.ForSaleAgain]: 'on-market-again',
};

export function CaseImage({ caseEntity, variant, width, height, favorite, onPress }: CaseImageProps) {
  const { label, nextOpenHouse } = caseEntity;
  const signupUrl = useOpenHouseRedirectURL(caseEntity);
  const urls = cardPictureUrls(caseEntity);
  return (
    <View style={{ height }}>
      {variant === 'multiple' && <MultipleImages urls={urls} />}
      {variant === 'carousel' && (
        // Its place among the pictures belongs to one home, also where a list uses the card again.
        <Carousel key={caseEntity.caseID} urls={urls} width={width} height={height} onPress={onPress} />
      )}
      {variant === 'default' && <CardPicture url={urls[0]} style={styles.single} />}
      <View style={styles.overlay}>
        <View style={styles.labels}>
          <UiCaseLabel value={LABELS[label ?? '']} />
          {nextOpenHouse && (
            <OpenHouseLabel signupRequired={nextOpenHouse.signUp ?? false} signupUrl={signupUrl} />
          )}
        </View>
        {favorite && (
          <FavoriteButton
            aria-label={favorite.label}
            isFavorite={favorite.isFavorite}
            onPress={favorite.toggle}
          />
        )}
      </View>
    </View>
  );
}

/** What the labels over the picture say, for those who can't see them. */
export function pictureLabels({ label, nextOpenHouse }: CaseModel): (string | undefined)[] {
  return [caseLabelText(LABELS[label ?? '']), nextOpenHouse && openHouseText(nextOpenHouse.signUp ?? false)];
}

type CarouselProps = Pick<CaseImageProps, 'width' | 'height' | 'onPress'> & { urls: string[] };

function Carousel({ urls, ...rest }: CarouselProps) {
  const [index, setIndex] = useState(0);
  return (
    <View style={styles.carousel}>
      <PicturePager
        {...rest}
        urls={urls}
        index={index}
        onIndexChange={setIndex}
        onError={(url) => console.error('Error loading image in swipable: ', url)}
      />
      <View style={styles.dots}>
        {urls.map((url, position) => (
          <View key={url} style={[styles.dot, position === index && styles.currentDot]} />
        ))}
      </View>
    </View>
  );
}

/** The first picture is the widest and stands below the others. */
function MultipleImages({ urls: [first, second, third] }: { urls: string[] }) {
  return (
    <View style={styles.multiple}>
      <View style={styles.upperRow}>
        <CardPicture url={second} style={styles.small} />
        <CardPicture url={third} style={styles.small} />
      </View>
      <CardPicture url={first} style={styles.small} />
    </View>
  );
}

/** What stands below the picture is seen until it comes, and where it never does. */
function CardPicture({ url, style }: { url?: string; style: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.frame, style]}>
      <Icon name="Images" style={styles.placeholder} />
      {url && <LastingPicture source={url} alt="" recyclingKey={url} style={styles.picture} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: COLORS.content.greys11,
  },
  placeholder: { color: COLORS.border.greys10 },
  picture: StyleSheet.absoluteFill,
  single: { borderRadius: CORNERS.medium },
  carousel: { flex: 1, borderRadius: CORNERS.medium, overflow: 'hidden' },
  dots: {
    position: 'absolute',
    bottom: SPACING.xs,
    flexDirection: 'row',
    alignSelf: 'center',
    gap: SPACING.xxs,
    pointerEvents: 'none',
  },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: COLORS.white, opacity: 0.6 },
  currentDot: { opacity: 1 },
  multiple: { flex: 1, gap: SPACING.xs },
  upperRow: { flex: 1, flexDirection: 'row', gap: SPACING.xs },
  small: { borderRadius: CORNERS.small },
  overlay: {
    position: 'absolute',
    top: SPACING.xs,
    right: SPACING.xs,
    left: SPACING.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    pointerEvents: 'box-none',
  },
  labels: { flex: 1, flexDirection: 'row', gap: SPACING.xs, pointerEvents: 'box-none' },
});
